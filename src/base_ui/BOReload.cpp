#include "base_ui/BOReload.h"

DESCRIBE(BOReload, BuildingOperate) {}

DESCRIBE(BOShifter, BuildingOperate) {}
