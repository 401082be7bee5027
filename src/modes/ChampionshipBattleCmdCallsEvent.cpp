/*
 * Describes the championship variants of three battle events, tying each to the general event that
 * it derives from.
 */
#include "modes/ChampionshipBattleCmdCallsEvent.h"

namespace Championship {

DESCRIBE(ChampionshipBattleCmdCallsEvent, NewBattleCmdCallsEvent) {}

DESCRIBE(ChampionshipChangeStatusEvent, ChangeStatusEvent) {}

void ChampionshipChangeStatusEvent::decode() { NOT_BUILT(); }

DESCRIBE(ChampionshipSaveBattleMapEvent, SaveBattleMapEvent) {}

void ChampionshipSaveBattleMapEvent::SetStartTime(int /*start*/) { NOT_BUILT(); }

}  // namespace Championship
