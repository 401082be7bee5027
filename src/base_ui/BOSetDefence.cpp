#include "base_ui/BOSetDefence.h"

DESCRIBE(BOCall, BuildingOperate) {}

DESCRIBE(BOCancelDefence, BuildingOperate) {}

DESCRIBE(BOSetDefence, BuildingOperate) {}
