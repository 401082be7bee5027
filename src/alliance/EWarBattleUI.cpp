#include "alliance/EWarBattleUI.h"

namespace EWar {

DESCRIBE(EWarBattleUI, Component) {}

}  // namespace EWar
