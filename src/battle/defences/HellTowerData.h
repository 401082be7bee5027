#pragma once

#include "game/BuildingData.h"

enum class HellTowerMode : int { SingleAttack = 0, MultiAttack = 1 };

struct HellTowerData : BuildingData {
  DESCRIBED(HellTowerData)
};
