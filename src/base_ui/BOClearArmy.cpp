#include "base_ui/BOClearArmy.h"

DESCRIBE(BOClearArmy, BuildingOperate) {}

DESCRIBE(BOClearArmy::UseAccSupportEvent, ZVSnsEvent) {}

DESCRIBE(BOClearArmy_EmpireAccConf) {}
