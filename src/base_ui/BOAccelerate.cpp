#include "base_ui/BOAccelerate.h"

DESCRIBE(BOAccelerate, BuildingOperate) {}

DESCRIBE(BOMoreUpgrades, BuildingOperate) {}

DESCRIBE(BOSetHero, BuildingOperate) {}
