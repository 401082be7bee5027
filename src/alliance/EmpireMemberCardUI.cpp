#include "alliance/EmpireMemberCardUI.h"

DESCRIBE(EmpireMemberCardUI, EmpireDetailCardUI) {}
