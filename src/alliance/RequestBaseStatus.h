/*
 * Declares the war requests in namespace EWarEvent. BuyAttackChance here is the network request,
 * while the member card has a nested type of the same name for the confirmation prompt.
 */
#pragma once

#include "net/CommonSnsEvent.h"

namespace EWarEvent {

struct BuyAttackChance : CommonSnsEvent {
  DESCRIBED(BuyAttackChance)
};

struct RequestBaseStatus : CommonSnsEvent {
  DESCRIBED(RequestBaseStatus)
};

struct RequestChallengeEmpireList : CommonSnsEvent {
  DESCRIBED(RequestChallengeEmpireList)
};

struct RequestDetailStatus : CommonSnsEvent {
  DESCRIBED(RequestDetailStatus)
};

struct StartWar : CommonSnsEvent {
  DESCRIBED(StartWar)
};

}  // namespace EWarEvent
