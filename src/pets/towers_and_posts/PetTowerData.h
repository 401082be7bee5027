// The saved record of a pet tower.
#pragma once

#include "game/buildings/BuildingData.h"

namespace QelPet {

struct PetTowerData : BuildingData {
  int activeTimesLeft = 0;
  DESCRIBED(PetTowerData)
};

}  // namespace QelPet
