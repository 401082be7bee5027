/*
 * Declares the seven mimic war events. They derive directly from ZVSnsEvent and not from one
 * another, so code that receives one through a base pointer must cast to the exact type.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace MimicWar {

struct GetMimicWarLogEvent : ZVSnsEvent {
  DESCRIBED(GetMimicWarLogEvent)
};

struct MimicBuyChallengeEvent : ZVSnsEvent {
  DESCRIBED(MimicBuyChallengeEvent)
};

struct MimicChangeBufEvent : ZVSnsEvent {
  DESCRIBED(MimicChangeBufEvent)
};

struct MimicGetPlayerStatusEvent : ZVSnsEvent {
  DESCRIBED(MimicGetPlayerStatusEvent)
};

struct MimicLockOpponentEvent : ZVSnsEvent {
  DESCRIBED(MimicLockOpponentEvent)
};

struct MimicSearchOpponentEvent : ZVSnsEvent {
  DESCRIBED(MimicSearchOpponentEvent)
};

struct StartMimicWarEvent : ZVSnsEvent {
  DESCRIBED(StartMimicWarEvent)
};

}  // namespace MimicWar
