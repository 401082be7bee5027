#include "alliance/EmpireJoinCardUI.h"

DESCRIBE(EmpireJoinCardUI, EmpireDetailCardUI) {}
