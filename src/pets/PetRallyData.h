/*
 * Declares rally data as a BuildingData, usable wherever building data is accepted.
 */
#pragma once

#include "game/BuildingData.h"

namespace QelPet {

struct PetRallyData : BuildingData {
  DESCRIBED(PetRallyData)
};

}  // namespace QelPet
