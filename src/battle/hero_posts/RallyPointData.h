// Records of rally points.
#pragma once

#include "game/buildings/BuildingData.h"

struct RallyPointData : BuildingData {
  int heroID = 0;

  RallyPointData() = default;
  // The hero is not among the arguments, so heroID stays 0 until it is set separately.
  RallyPointData(int objectID, int level, const MapPos& leftTop, int state)
      : BuildingData(objectID, level, leftTop, state) {}
  DESCRIBED(RallyPointData)
};

// For the layout editor.
struct RallyData : BuildingData {
  int heroId = 0;

  RallyData() = default;
  // Copies a whole building record and adds the hero, which RallyPoint::Init() takes over in the
  // virtual scene.
  RallyData(const BuildingData& data, int heroId) : BuildingData(data), heroId(heroId) {}
  DESCRIBED(RallyData)
};
