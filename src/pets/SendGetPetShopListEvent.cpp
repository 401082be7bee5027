/*
 * Registers the pet shop requests for buying an item and listing the shop, along with their data
 * records.
 */
#include "pets/SendGetPetShopListEvent.h"

namespace QelPet {

DESCRIBE(SendBuyPetShopItemEvent, ZVSnsEvent) {}

DESCRIBE(SendBuyPetShopItemEvent_ServerData) {}

DESCRIBE(SendGetPetShopListEvent, ZVSnsEvent) {}

// Qualified by its event because it is a nested type, unlike the buy event's data.
DESCRIBE(SendGetPetShopListEvent::ServerData) {}

DESCRIBE(SendGetPetShopListEvent_ShopItem) {}

}  // namespace QelPet
