/*
 * Describes four data types by their base alone, with nothing listed inside.
 */
#include "battle/magic/RallyPointData.h"

DESCRIBE(RallyData, BuildingData) {}

DESCRIBE(RallyPointData, BuildingData) {}

DESCRIBE(RallyPointPredefinedData, BuildingBasePredefinedData) {}

DESCRIBE(RallyPointUpgradePredefinedData, BuildingUpgradePredefinedData) {}
