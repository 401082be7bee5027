#include "base_ui/BOUpgrade.h"

DESCRIBE(BOCancel, BuildingOperate) {}

DESCRIBE(BOFinishNow, BuildingOperate) {}

DESCRIBE(BOInfo, BuildingOperate) {}

DESCRIBE(BORemove, BuildingOperate) {}

DESCRIBE(BOSell, BuildingOperate) {}

DESCRIBE(BOUpgrade, BuildingOperate) {}
