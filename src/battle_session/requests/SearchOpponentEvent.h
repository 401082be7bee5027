#pragma once

#include "net/ZVSnsEvent.h"

struct SearchOpponentEvent_ChestAward;
struct SearchOpponentEvent_MedalAward;

struct AttackAppointPlayerEvent : ZVSnsEvent {
  DESCRIBED(AttackAppointPlayerEvent)
};

struct SearchOpponentEvent : ZVSnsEvent {
  using ChestAward = SearchOpponentEvent_ChestAward;
  using MedalAward = SearchOpponentEvent_MedalAward;
  DESCRIBED(SearchOpponentEvent)
};

struct SearchOpponentEvent_ChestAward {
  DESCRIBED(SearchOpponentEvent_ChestAward)
};

struct SearchOpponentEvent_MedalAward {
  DESCRIBED(SearchOpponentEvent_MedalAward)
};

struct SearchOpponentV2 {
  DESCRIBED(SearchOpponentV2)
};
