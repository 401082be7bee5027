/*
 * Declares the defense pet events and their records.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QelPet {

struct SendCancelDefensePetEvent : ZVSnsEvent {
  DESCRIBED(SendCancelDefensePetEvent)
};

struct SendClearDefensePetCdEvent : ZVSnsEvent {
  DESCRIBED(SendClearDefensePetCdEvent)
};

struct SendSetDefensePetEvent : ZVSnsEvent {
  DESCRIBED(SendSetDefensePetEvent)
};

struct ServerDefensePet : QuvData::BaseServerData {
  DESCRIBED(ServerDefensePet)
};

// Must follow ServerDefensePet, since a base class has to be complete where it is named.
struct ServerClearDefensePetCd : ServerDefensePet {
  DESCRIBED(ServerClearDefensePetCd)
};

}  // namespace QelPet
