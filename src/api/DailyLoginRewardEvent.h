/*
 * Declares the reward requests as ZVSnsEvent types; two of them nest a Rewards record, and these
 * are unrelated types despite the shared name.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct DailyLoginRewardEvent : ZVSnsEvent {
  struct Rewards {
    DESCRIBED(Rewards)
  };
  DESCRIBED(DailyLoginRewardEvent)
};

struct DailyReceiveRewardEvent : ZVSnsEvent {
  struct Rewards {
    DESCRIBED(Rewards)
  };
  DESCRIBED(DailyReceiveRewardEvent)
};

struct GetNextAwardTimeEvent : ZVSnsEvent {
  DESCRIBED(GetNextAwardTimeEvent)
};

struct RewardCodeEvent : ZVSnsEvent {
  DESCRIBED(RewardCodeEvent)
};
