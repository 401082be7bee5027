#include "base_ui/BOViewEmpire.h"

DESCRIBE(BOUnionHelp, BuildingOperate) {}

DESCRIBE(BOViewEmpire, BuildingOperate) {}
