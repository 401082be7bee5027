#include "modes/PetChampionManager.h"

namespace Championship {

DESCRIBE(PetChampionManager, ChampionshipManager) {}

DESCRIBE(PetCrossChampionManager, ChampionshipManager) {}

}  // namespace Championship
