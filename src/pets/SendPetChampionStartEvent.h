/*
 * Declares events rooted in ZVSnsEvent. The four cross events derive from the ordinary event of
 * the same step rather than from ZVSnsEvent directly, while SendQualifierPrepareEvent stands
 * apart. Every type passes its own name to DESCRIBED, so a copied struct needs both names changed.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

struct SendPetChampionCmdcallsEvent : ZVSnsEvent {
  DESCRIBED(SendPetChampionCmdcallsEvent)
};

struct SendPetChampionEnterEvent : ZVSnsEvent {
  DESCRIBED(SendPetChampionEnterEvent)
};

struct SendPetChampionResultEvent : ZVSnsEvent {
  DESCRIBED(SendPetChampionResultEvent)
};

struct SendPetChampionStartEvent : ZVSnsEvent {
  DESCRIBED(SendPetChampionStartEvent)
};

// A base has to be a complete type, so the ordinary events must stay above the cross ones. Through
// public inheritance this type also fits wherever a SendPetChampionCmdcallsEvent or ZVSnsEvent
// reference is taken.
struct SendPetCrossChampionCmdcallsEvent : SendPetChampionCmdcallsEvent {
  DESCRIBED(SendPetCrossChampionCmdcallsEvent)
};

struct SendPetCrossChampionEnterEvent : SendPetChampionEnterEvent {
  DESCRIBED(SendPetCrossChampionEnterEvent)
};

struct SendPetCrossChampionResultEvent : SendPetChampionResultEvent {
  DESCRIBED(SendPetCrossChampionResultEvent)
};

struct SendPetCrossChampionStartEvent : SendPetChampionStartEvent {
  DESCRIBED(SendPetCrossChampionStartEvent)
};

struct SendQualifierPrepareEvent : ZVSnsEvent {
  DESCRIBED(SendQualifierPrepareEvent)
};

}  // namespace QelPet
