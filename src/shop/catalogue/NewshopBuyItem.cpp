/*
 * Sends purchases to the backend's shop and reads the replies as one common record. Ordinary and
 * VIP purchases differ in their arguments, and the VIP kind also writes its api name into the
 * data.
 */
#include "shop/catalogue/NewshopBuyItem.h"

#include "battle_session/replay/BattleData.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGameManager.h"

namespace Conf {

DESCRIBE(NewshopBuyItem::ServerNewShopData, QuvData::BaseServerData) {
  FIELDS(state, gem, gold, oil, iron, arena_coin, items, pet_soul, skin_list, hero);
}

// With 500 coins and a price of 120 the player has 380 at once. A refusal adds 120 to whatever the
// balance is by then, so coins won or spent in between are kept. Other resources pass through
// untouched.
void payWithArenaCoins(ZVSnsEvent& purchase, Resource resource, int price) {
  if (resource != RESOURCE_Arena_Coin) return;
  // The server takes the price off what it was told last: that must be the amount before it.
  SnsGameManager* const session = SnsGameManager::instance();
  if (session && isInCity(session->ToMode())) session->BindAllSendData();
  const auto change = [](int coins) { player().InitArenaCoin(player().GetArenaCoin() + coins); };
  change(-price);
  purchase.WhenRefused({Owner::always(), [change, price] { change(price); }});
}

DESCRIBE(NewshopBuyItem, ZVSnsEvent) { CONSTANTS(api_name); }

void NewshopBuyItem::SetSendArguments(const std::string& shopCode) {
  addJsonData("shop_code", shopCode);
}

std::shared_ptr<NewshopBuyItem::ServerNewShopData> NewshopBuyItem::Data() {
  return recordOf<ServerNewShopData>(RecvData());
}

void NewshopBuyVipItem::SetSendArguments(int slotIndex, const std::string& shopCode) {
  addJsonData("vip_shop_index", slotIndex);
  addJsonData("shop_code", shopCode);
}

std::shared_ptr<NewshopBuyItem_ServerNewShopData> NewshopBuyVipItem::Data() {
  return recordOf<NewshopBuyItem_ServerNewShopData>(RecvData());
}

// The name is read here, not at construction, so a derived purchase such as the pet one only has
// to set mApiName in its constructor.
void NewshopBuyVipItem::encode() {
  ZVSnsEvent::encode();
  addJsonData("api_name", mApiName);
}

DESCRIBE(NewshopBuyVipItem, ZVSnsEvent) {}

DESCRIBE(NewshopBuyVipPet, NewshopBuyVipItem) {}

}  // namespace Conf
