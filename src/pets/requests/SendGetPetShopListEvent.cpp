/*
 * Fetches the stock of the pet shop and buys from it. The list reply holds ShopItem records, and a
 * purchase names its item by item_code alone. Both replies are read by recordOf when Data is
 * called.
 */
#include "pets/requests/SendGetPetShopListEvent.h"

#include "net/requests/Reply.h"
#include "pets/collection/PetSoul.h"

namespace QelPet {

DESCRIBE(SendGetPetShopListEvent::ShopItem) {
  FIELDS(id, display_order, town_limit, enable, challenge_id, item_code, stack, category, item_type,
         price, price_type, title, icon, background, desc);
}

DESCRIBE(SendGetPetShopListEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<SendGetPetShopListEvent::ServerData> SendGetPetShopListEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(SendGetPetShopListEvent::ServerData) { FIELDS(code, msg, item_list); }

// The souls are PetSoul records, a type that the header only declares; its full header is included
// above.
DESCRIBE(SendBuyPetShopItemEvent::ServerData) { FIELDS(code, msg, res, pet_soul); }

DESCRIBE(SendBuyPetShopItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendBuyPetShopItemEvent::SetData(const std::string& item_code) {
  // No amount and no price is sent along with the code.
  addJsonData("item_code", item_code);
}

std::shared_ptr<SendBuyPetShopItemEvent::ServerData> SendBuyPetShopItemEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

}  // namespace QelPet
