/*
 * Declares the single-challenge events together with their nested replies.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace QelPet {

struct PetGetSingleChallengeDataEvent : ZVSnsEvent {
  // Nesting gives each event its own ServerData, so two replies can use that name without
  // clashing.
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(PetGetSingleChallengeDataEvent)
};

struct PetSingleMapEvents : ZVSnsEvent {
  DESCRIBED(PetSingleMapEvents)
};

struct PetStartSingleChallengeEvent : ZVSnsEvent {
  struct ServerData {
    DESCRIBED(ServerData)
  };
  DESCRIBED(PetStartSingleChallengeEvent)
};

}  // namespace QelPet
