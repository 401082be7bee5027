#include "base_ui/BOTrain.h"

DESCRIBE(BOMagicTrain, BuildingOperate) {}

DESCRIBE(BOResearch, BuildingOperate) {}

DESCRIBE(BOTrain, BuildingOperate) {}
