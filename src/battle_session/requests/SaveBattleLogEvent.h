#pragma once

#include "net/ZVSnsEvent.h"

struct SaveBattleLogEvent : ZVSnsEvent {
  DESCRIBED(SaveBattleLogEvent)
};

struct EWarSaveBattleLogEvent : SaveBattleLogEvent {
  DESCRIBED(EWarSaveBattleLogEvent)
};

struct GetBattleLogEvent : ZVSnsEvent {
  DESCRIBED(GetBattleLogEvent)
};
