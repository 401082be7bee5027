// The saved record of a rally marker, where pets of a line-up stand.
#pragma once

#include "game/buildings/BuildingData.h"

namespace QelPet {

struct PetRallyData : BuildingData {
  int order = 0;
  int boss = 0;
  DESCRIBED(PetRallyData)
};

}  // namespace QelPet
