// The saved record of a hell tower.
#pragma once

#include "game/buildings/BuildingData.h"

enum class HellTowerMode : int { SingleAttack = 0, MultiAttack = 1 };

struct HellTowerData : BuildingData {
  int attackMode = 0;  // a HellTowerMode
  int activeTimesLeft = 0;
  DESCRIBED(HellTowerData)
};
