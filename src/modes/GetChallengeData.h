/*
 * Declares three events about empire challenges, each a CommonSnsEvent: getting the data, buying a
 * challenge and updating a result.
 */
#pragma once

#include "net/CommonSnsEvent.h"

namespace EmpireChallengeEvents {

struct GetChallengeData : CommonSnsEvent {
  DESCRIBED(GetChallengeData)
};

struct PurchaseChallenge : CommonSnsEvent {
  DESCRIBED(PurchaseChallenge)
};

struct UpdateResult : CommonSnsEvent {
  DESCRIBED(UpdateResult)
};

}  // namespace EmpireChallengeEvents
