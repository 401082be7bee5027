#include "modes/PlayerChampionManager.h"

namespace Championship {

DESCRIBE(PlayerChampionManager, ChampionshipManager) {}

}  // namespace Championship
