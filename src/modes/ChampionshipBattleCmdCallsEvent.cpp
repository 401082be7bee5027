#include "modes/ChampionshipBattleCmdCallsEvent.h"

namespace Championship {

DESCRIBE(ChampionshipBattleCmdCallsEvent, NewBattleCmdCallsEvent) {}

DESCRIBE(ChampionshipChangeStatusEvent, ChangeStatusEvent) {}

DESCRIBE(ChampionshipSaveBattleMapEvent, SaveBattleMapEvent) {}

}  // namespace Championship
