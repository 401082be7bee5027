/*
 * Declares the pet raid events as siblings under a common base, so raid code can accept any of
 * them as a PetRaidBattleBaseEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

// Struct inheritance is public by default, so the events below convert implicitly to this type and
// to ZVSnsEvent.
struct PetRaidBattleBaseEvent : ZVSnsEvent {
  DESCRIBED(PetRaidBattleBaseEvent)
};

struct GetPetRaidBattleStatusEvent : PetRaidBattleBaseEvent {
  DESCRIBED(GetPetRaidBattleStatusEvent)
};

struct SendPetRaidBattleCmdCallsEvent : PetRaidBattleBaseEvent {
  DESCRIBED(SendPetRaidBattleCmdCallsEvent)
};

struct SendPetRaidBattleEndEvent : PetRaidBattleBaseEvent {
  DESCRIBED(SendPetRaidBattleEndEvent)
};

struct SendPetRaidBattleEnterEvent : PetRaidBattleBaseEvent {
  DESCRIBED(SendPetRaidBattleEnterEvent)
};

struct SendPetRaidBattleReadyEvent : PetRaidBattleBaseEvent {
  DESCRIBED(SendPetRaidBattleReadyEvent)
};

}  // namespace QelPet
