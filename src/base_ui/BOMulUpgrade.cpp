#include "base_ui/BOMulUpgrade.h"

DESCRIBE(BOMulRotate, BuildingOperate) {}

DESCRIBE(BOMulUpgrade, BuildingOperate) {}

DESCRIBE(BOSelectLvVol, BuildingOperate) {}

DESCRIBE(BOSelectVol, BuildingOperate) {}
