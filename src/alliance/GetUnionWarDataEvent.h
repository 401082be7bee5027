/*
 * Declares the alliance war events on top of ZVSnsEvent. Three of them sit in namespace EWar and
 * the other five are global, so the EWar prefix of a type name such as EWarGetMapDataEvent does
 * not tell its namespace.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace EWar {

struct EWarBattleHistoryEvent : ZVSnsEvent {
  DESCRIBED(EWarBattleHistoryEvent)
};

struct EWarGetFreeDataEvent : ZVSnsEvent {
  DESCRIBED(EWarGetFreeDataEvent)
};

struct EWarGetWarRecordEvent : ZVSnsEvent {
  DESCRIBED(EWarGetWarRecordEvent)
};

}  // namespace EWar

struct EWarGetMapDataEvent : ZVSnsEvent {
  DESCRIBED(EWarGetMapDataEvent)
};

struct GetUnionWarDataEvent : ZVSnsEvent {
  DESCRIBED(GetUnionWarDataEvent)
};

struct UnionBattleChallengeEvent : ZVSnsEvent {
  DESCRIBED(UnionBattleChallengeEvent)
};

struct UnionGetJoinMembersEvent : ZVSnsEvent {
  DESCRIBED(UnionGetJoinMembersEvent)
};

struct UnionWarSignupEvent : ZVSnsEvent {
  DESCRIBED(UnionWarSignupEvent)
};
