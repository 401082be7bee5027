#include "alliance/EmpireAwardDetailCardUI.h"

DESCRIBE(EmpireAwardDetailCardUI, Component) {}
