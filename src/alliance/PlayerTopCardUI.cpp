#include "alliance/PlayerTopCardUI.h"

DESCRIBE(PlayerTopCardUI, EmpireDetailCardUI) {}
