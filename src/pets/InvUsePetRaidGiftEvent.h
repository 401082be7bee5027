/*
 * Declares the raid gift event and its data, which extends BaseServerData.
 */
#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QelPet {

struct InvUsePetRaidGiftEvent : ZVSnsEvent {
  DESCRIBED(InvUsePetRaidGiftEvent)
};

struct ServerPetRaidGiftData : QuvData::BaseServerData {
  DESCRIBED(ServerPetRaidGiftData)
};

}  // namespace QelPet
