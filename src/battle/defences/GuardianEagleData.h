// The saved record of a guardian eagle.
#pragma once

#include "game/buildings/BuildingData.h"

struct GuardianEagleData : BuildingData {
  int attackMode = 0;  // a value of Targets
  int activeTimesLeft = 0;
  DESCRIBED(GuardianEagleData)
};
