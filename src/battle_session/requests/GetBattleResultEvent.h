#pragma once

#include "net/ZVSnsEvent.h"

struct CheckWorldBattleRewardEvent : ZVSnsEvent {
  DESCRIBED(CheckWorldBattleRewardEvent)
};

struct GetArchDailyAwardEvent : ZVSnsEvent {
  DESCRIBED(GetArchDailyAwardEvent)
};

struct GetBattleIdsEvent : ZVSnsEvent {
  DESCRIBED(GetBattleIdsEvent)
};

struct GetBattleResultEvent : ZVSnsEvent {
  DESCRIBED(GetBattleResultEvent)
};

struct GetBattleRoleVarEvent : ZVSnsEvent {
  DESCRIBED(GetBattleRoleVarEvent)
};

struct GetEWarBattleMapEvent : ZVSnsEvent {
  DESCRIBED(GetEWarBattleMapEvent)
};

struct GetFastBattleLogEvent : ZVSnsEvent {
  DESCRIBED(GetFastBattleLogEvent)
};
