/*
 * Declares the events of the championship modes as structs on top of ZVSnsEvent, so code that
 * handles a shared ZVSnsEvent pointer can carry them all. The two cross-championship events derive
 * from a pet event instead of from ZVSnsEvent directly, so a function that accepts the pet version
 * accepts the cross version as well.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace Championship {

struct ChampionshipBuyChallengeEvent : ZVSnsEvent {
  DESCRIBED(ChampionshipBuyChallengeEvent)
};

struct ChampionshipBuyPetChallengeEvent : ZVSnsEvent {
  DESCRIBED(ChampionshipBuyPetChallengeEvent)
};

struct ChampionshipChallengeEvent : ZVSnsEvent {
  DESCRIBED(ChampionshipChallengeEvent)
};

struct ChampionshipGetMapEvent : ZVSnsEvent {
  DESCRIBED(ChampionshipGetMapEvent)
};

// Converts implicitly to ChampionshipBuyPetChallengeEvent, so a test for that base type also
// matches this event. Where the two must be told apart, test for this type first.
struct CrossChampionBuyPetChallengeEvent : ChampionshipBuyPetChallengeEvent {
  DESCRIBED(CrossChampionBuyPetChallengeEvent)
};

struct GetChampionshipDataEvent : ZVSnsEvent {
  DESCRIBED(GetChampionshipDataEvent)
};

struct GetChampionshipMapSettingEvent : ZVSnsEvent {
  DESCRIBED(GetChampionshipMapSettingEvent)
};

struct GetPetQualifierLeaderBoardEvent : ZVSnsEvent {
  DESCRIBED(GetPetQualifierLeaderBoardEvent)
};

// Has to stay below GetPetQualifierLeaderBoardEvent, because a base class must be complete before
// anything derives from it.
struct GetPetCrossQualifierLeaderBoardEvent : GetPetQualifierLeaderBoardEvent {
  DESCRIBED(GetPetCrossQualifierLeaderBoardEvent)
};

struct SaveAndApplyChampionshipMapSettingEvent : ZVSnsEvent {
  DESCRIBED(SaveAndApplyChampionshipMapSettingEvent)
};

struct SaveChampionshipMapSettingEvent : ZVSnsEvent {
  DESCRIBED(SaveChampionshipMapSettingEvent)
};

}  // namespace Championship
