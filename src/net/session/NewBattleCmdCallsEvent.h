// Everything that a battle writes, in one request: result, shield, the attacked base and player,
// the replay and the dead.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class NewBattleCmdCallsEvent : public ZVSnsEvent {
 public:
  void SetCmdCallsData(bool isWorldBattle, int star, int score, int goldPlundered,
                       int foodPlundered);
  void decode() override;

 protected:
  std::string api_name = "battle.cmdsCall";
  DESCRIBED(NewBattleCmdCallsEvent)
};

class NewEWarBattleCmdCallsEvent : public NewBattleCmdCallsEvent {
 public:
  NewEWarBattleCmdCallsEvent() { api_name = "unionbattle.cmdsCall"; }
  DESCRIBED(NewEWarBattleCmdCallsEvent)
};
