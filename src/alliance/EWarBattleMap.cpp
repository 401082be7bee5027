#include "alliance/EWarBattleMap.h"

namespace EWar {

DESCRIBE(EWarBattleMap, EWarBaseState) {}

}  // namespace EWar
