#include "alliance/EmpireDetailCardUI.h"

DESCRIBE(EmpireDetailCardUI, Component) {}
