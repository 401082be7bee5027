#include "modes/ChampionshipManager.h"

namespace Championship {

DESCRIBE(ChampionshipManager) {}

}  // namespace Championship
