// The saved record of a building, and one step of the limits on how many may be built.
#pragma once

#include "game/map/MapPos.h"
#include "game/objects/ObjectData.h"

struct BuildingData : ObjectData {
  int buildingState = 0;  // the QELStateID stored last
  int updateEndTime = 0;  // server seconds at which the build or upgrade ends or has ended
  MapRect BuildRect;      // where it stands now; its building keeps it current

  BuildingData() = default;
  BuildingData(int objectID, int level, int leftTopPos, int state)
      : ObjectData(objectID, level, leftTopPos), buildingState(state) {}
  BuildingData(int objectID, int level, const MapPos& leftTop, int state)
      : BuildingData(objectID, level, leftTop.x + leftTop.y * 44, state) {}
  BuildingData(const BuildingData& other)  // without the rectangle
      : ObjectData(other), buildingState(other.buildingState), updateEndTime(other.updateEndTime) {}
  BuildingData& operator=(const BuildingData&) = default;
  DESCRIBED(BuildingData)
};

struct BuildingLimited {
  int allowCount = 0;
  int allowLevel = 0;
  DESCRIBED(BuildingLimited)
};
