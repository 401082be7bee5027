#include "base_ui/BORepair.h"

DESCRIBE(BORepair, BuildingOperate) {}

DESCRIBE(BORepairAll, BuildingOperate) {}
