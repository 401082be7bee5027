/*
 * Declares four data types that add no fields of their own: two rest on BuildingData, two on the
 * predefined data of buildings.
 */
#pragma once

#include "game/BuildingData.h"
#include "game/BuildingPredefinedData.h"

struct RallyData : BuildingData {
  DESCRIBED(RallyData)
};

struct RallyPointData : BuildingData {
  DESCRIBED(RallyPointData)
};

struct RallyPointPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(RallyPointPredefinedData)
};

struct RallyPointUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(RallyPointUpgradePredefinedData)
};
