/*
 * Declares the pet and cross-championship pet managers, both of which can be used wherever a
 * ChampionshipManager is expected.
 */
#pragma once

#include "modes/ChampionshipManager.h"

namespace Championship {

struct PetChampionManager : ChampionshipManager {
  DESCRIBED(PetChampionManager)
};

struct PetCrossChampionManager : ChampionshipManager {
  DESCRIBED(PetCrossChampionManager)
};

}  // namespace Championship
