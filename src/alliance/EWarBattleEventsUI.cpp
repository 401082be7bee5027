#include "alliance/EWarBattleEventsUI.h"

namespace EWar {

DESCRIBE(EWarBattleEventsUI, Component) {}

}  // namespace EWar
