// The uploads of a championship battle: those of any battle, under names of their own.
#pragma once

#include "battle_session/requests/ChangeStatusEvent.h"
#include "battle_session/requests/EndBattleEvent.h"
#include "net/session/NewBattleCmdCallsEvent.h"

namespace Championship {

class ChampionshipBattleCmdCallsEvent : public NewBattleCmdCallsEvent {
 public:
  ChampionshipBattleCmdCallsEvent() { api_name = "championship.cmdsCall"; }
  DESCRIBED(ChampionshipBattleCmdCallsEvent)
};

class ChampionshipChangeStatusEvent : public ChangeStatusEvent {
 public:
  ChampionshipChangeStatusEvent() { api_name = "championship.end"; }
  void decode() override;  // also tells how long the battle took
  DESCRIBED(ChampionshipChangeStatusEvent)
};

class ChampionshipSaveBattleMapEvent : public SaveBattleMapEvent {
 public:
  ChampionshipSaveBattleMapEvent() { api_name = "championship.enter"; }
  void SetStartTime(int start);  // seconds since the battle was opened
  DESCRIBED(ChampionshipSaveBattleMapEvent)
};

}  // namespace Championship
