#include "base_ui/BORequestArmy.h"

DESCRIBE(BORequestArmy, BuildingOperate) {}
