/*
 * Defines the event that uses a raid gift by its item guid, and the returned data, which lists the
 * gained items and an item.
 */
#include "pets/InvUsePetRaidGiftEvent.h"

namespace QelPet {

DESCRIBE(ServerPetRaidGiftData, QuvData::BaseServerData) { FIELDS(gain_items, item); }

void ServerPetRaidGiftData::CalculateObtainItems() { NOT_BUILT(); }

DESCRIBE(InvUsePetRaidGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvUsePetRaidGiftEvent::SetData(const std::string& /*item_guid*/) { NOT_BUILT(); }

std::shared_ptr<ServerPetRaidGiftData> InvUsePetRaidGiftEvent::Data() { NOT_BUILT(); }

}  // namespace QelPet
