/*
 * Declares pet tower data as a BuildingData, usable wherever building data is accepted.
 */
#pragma once

#include "game/BuildingData.h"

namespace QelPet {

struct PetTowerData : BuildingData {
  DESCRIBED(PetTowerData)
};

}  // namespace QelPet
