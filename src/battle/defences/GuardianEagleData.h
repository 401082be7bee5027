// The saved record of a guardian eagle.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "game/buildings/BuildingData.h"

struct GuardianEagleData : BuildingData {
  int attackMode = TARGETS_GroundAndAir;  // a value of Targets
  int activeTimesLeft = 0;
  DESCRIBED(GuardianEagleData)
};
