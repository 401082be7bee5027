#include "alliance/EWarBattleLogCard.h"

namespace EWar {

DESCRIBE(EWarBattleLogCard, ZVTools::ScrollItem) {}

}  // namespace EWar
