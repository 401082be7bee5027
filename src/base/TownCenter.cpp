#include "base/TownCenter.h"

DESCRIBE(TownCenter, QELBuilding) {}

DESCRIBE(TownCenter_TownGiftConf) {}
