#include "alliance/EmpireTopCardUI.h"

DESCRIBE(EmpireTopCardUI, EmpireDetailCardUI) {}
