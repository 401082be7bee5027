// Records of rally points, and their built-in values; the game goes by the building table instead.
#pragma once

#include "config/superseded/BuildingPredefinedData.h"
#include "game/buildings/BuildingData.h"

struct RallyPointData : BuildingData {
  int heroID = 0;

  RallyPointData() = default;
  RallyPointData(int objectID, int level, const MapPos& leftTop, int state)
      : BuildingData(objectID, level, leftTop, state) {}
  DESCRIBED(RallyPointData)
};

// For the layout editor.
struct RallyData : BuildingData {
  int heroId = 0;

  RallyData() = default;
  RallyData(const BuildingData& data, int heroId) : BuildingData(data), heroId(heroId) {}
  DESCRIBED(RallyData)
};

struct RallyPointUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(RallyPointUpgradePredefinedData)
};

struct RallyPointPredefinedData : BuildingBasePredefinedData {
  float attackRange = 0;
  Array<RallyPointUpgradePredefinedData> upgradeData;
  DESCRIBED(RallyPointPredefinedData)
};
