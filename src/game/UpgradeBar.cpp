#include "game/UpgradeBar.h"

DESCRIBE(UpgradeBar, QELObjectUI) {}
