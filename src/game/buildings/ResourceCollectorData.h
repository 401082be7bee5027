// The saved record of a gold mine or a farm.
#pragma once

#include "game/buildings/BuildingData.h"

struct ResourceCollectorData : BuildingData {
  int lastClearTime = 0;         // server time of the last collection
  int plunderedResourceNum = 0;  // taken by raids since then

  using BuildingData::BuildingData;
  DESCRIBED(ResourceCollectorData)
};
