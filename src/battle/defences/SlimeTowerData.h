// The saved record of a slime tower.
#pragma once

#include "game/BuildingData.h"

struct SlimeTowerData : BuildingData {
  int activeTimesLeft = 0;
  DESCRIBED(SlimeTowerData)
};
