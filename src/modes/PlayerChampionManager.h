/*
 * Declares the player championship manager on top of the shared ChampionshipManager.
 */
#pragma once

#include "modes/ChampionshipManager.h"

namespace Championship {

struct PlayerChampionManager : ChampionshipManager {
  DESCRIBED(PlayerChampionManager)
};

}  // namespace Championship
