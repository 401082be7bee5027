/*
 * Declares the pet growth events and the PetCultivateData record they give back. The events derive
 * from ZVSnsEvent; the record does not.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

struct PetCompoundEvent : ZVSnsEvent {
  DESCRIBED(PetCompoundEvent)
};

// Stands outside the event hierarchy, so it cannot be passed where a ZVSnsEvent is expected.
struct PetCultivateData {
  DESCRIBED(PetCultivateData)
};

struct SendPetEvolutionEvent : ZVSnsEvent {
  DESCRIBED(SendPetEvolutionEvent)
};

struct SendPetUpLevelEvent : ZVSnsEvent {
  DESCRIBED(SendPetUpLevelEvent)
};

struct SendPetUpMagicEvent : ZVSnsEvent {
  DESCRIBED(SendPetUpMagicEvent)
};

struct SendPetUpMoshenLevelEvent : ZVSnsEvent {
  DESCRIBED(SendPetUpMoshenLevelEvent)
};

struct SendPetUpStarEvent : ZVSnsEvent {
  DESCRIBED(SendPetUpStarEvent)
};

struct UpgradeMoshenStarEvent : ZVSnsEvent {
  DESCRIBED(UpgradeMoshenStarEvent)
};

}  // namespace QelPet
