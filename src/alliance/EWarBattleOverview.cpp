#include "alliance/EWarBattleOverview.h"

namespace EWar {

DESCRIBE(EWarBattleOverview, Component) {}

}  // namespace EWar
