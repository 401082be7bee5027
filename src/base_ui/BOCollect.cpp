#include "base_ui/BOCollect.h"

DESCRIBE(BOCollect, BuildingOperate) {}

DESCRIBE(BOGetDailyAward, BuildingOperate) {}

DESCRIBE(BOGetDailyIron, BuildingOperate) {}
