#pragma once

#include "net/ZVSnsEvent.h"

struct EndBattleEvent : ZVSnsEvent {
  DESCRIBED(EndBattleEvent)
};

struct EWarEndBattleEvent : EndBattleEvent {
  DESCRIBED(EWarEndBattleEvent)
};

struct SaveBattleMapEvent : ZVSnsEvent {
  DESCRIBED(SaveBattleMapEvent)
};

struct EWarSaveBattleMapEvent : SaveBattleMapEvent {
  DESCRIBED(EWarSaveBattleMapEvent)
};

struct SetBeAttackedShieldEvent : ZVSnsEvent {
  DESCRIBED(SetBeAttackedShieldEvent)
};

struct EWarSetBeAttackedShieldEvent : SetBeAttackedShieldEvent {
  DESCRIBED(EWarSetBeAttackedShieldEvent)
};
