/*
 * Declares championship variants of three general battle events. Each derives from its
 * counterpart, so code that takes the general event by reference or pointer accepts the variant
 * too.
 */
#pragma once

#include "battle_session/requests/ChangeStatusEvent.h"
#include "battle_session/requests/EndBattleEvent.h"
#include "net/NewBattleCmdCallsEvent.h"

namespace Championship {

struct ChampionshipBattleCmdCallsEvent : NewBattleCmdCallsEvent {
  DESCRIBED(ChampionshipBattleCmdCallsEvent)
};

struct ChampionshipChangeStatusEvent : ChangeStatusEvent {
  DESCRIBED(ChampionshipChangeStatusEvent)
};

struct ChampionshipSaveBattleMapEvent : SaveBattleMapEvent {
  DESCRIBED(ChampionshipSaveBattleMapEvent)
};

}  // namespace Championship
