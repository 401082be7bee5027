// The saved record of a slime tower.
#pragma once

#include "game/buildings/BuildingData.h"

struct SlimeTowerData : BuildingData {
  int activeTimesLeft = 0;
  DESCRIBED(SlimeTowerData)
};
