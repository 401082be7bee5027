/*
 * Handles purchases and the record of when items were last bought. The purchase events write their
 * shop_code into the request in encode, so it must be set before that, and afterwards decode the
 * reply through Data or pass the new balances to the player with reinitGem. The other two events
 * keep lastBuyTime in step with the server: one overwrites the local times from a reply, the other
 * uploads items marked dirty. Both work directly on the item list of PlayerManager.
 */
#include "api/items/BuyItemEvent.h"

#include "config/items/QELItemConf.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIHerosAndBags.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemAssets.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "shop/window/ShopUI.h"

namespace {

// Gives null when there is no game manager or no shop window, so callers have to test the result
// before using it.
ShopUI* shopWindow() {  // while it is open
  const QuvGameManager* const game = QuvGameManager::instance();
  return game && game->ShopUI ? game->ShopUI->get<ShopUI>() : nullptr;
}

}  // namespace

DESCRIBE(BuyItemEvent, ZVSnsEvent) {
  FIELDS(shop_code);
  CONSTANTS(api_name);
}

const std::shared_ptr<BuyItemEvent::ShopData>& BuyItemEvent::Data() {
  // The decoded record is kept in mData, so repeated calls share one object and a change made to
  // it is seen by later callers.
  return recordOnce(mData, RecvData());
}

std::vector<std::shared_ptr<Inv::Item>> BuyItemEvent::Items() {
  return ItemDataManager::deserializeItems(partOf(RecvData(), "items"));
}

int BuyItemEvent::getBuglesByType(QELBugleID kind) const {
  for (const auto& gift : Conf::ShopItemConfManager::Instance()->cnf_bugles) {
    // Only the gift whose id equals this purchase's shop_code counts; the number comes from the
    // shop table, not from the reply. A gift without this kind of horn ends in 0.
    if (gift->m_Id != shop_code) continue;
    for (const auto& horn : gift->shopBugleRefs) {
      if (horn->shopId == kind) return horn->m_number;
    }
  }
  return 0;
}

void BuyItemEvent::reinitGem() {
  ServerResData left = *recordOf<ServerResData>(RecvData());
  // The amount of oil may arrive under "food" instead. With oil at -1 and food at 500 the player
  // gets 500; with oil at 200, food is ignored.
  if (const JsonValue food = partOf(RecvData(), "food"); left.oil < 0 && !food.isNone()) {
    left.oil = jsToInt(food);
  }
  player().SyncServerData(left);
  if (ShopUI* const shop = shopWindow()) {
    shop->ReInitOtherCardsResource();
    shop->ReInitTreasureCardsResource();
  }
}

void BuyItemEvent::encode() {
  addJsonData("shop_code", shop_code);
  addJsonData("num", 1);
  // The parameters must be in the map before the base class encodes it.
  ZVSnsEvent::encode();
}

DESCRIBE(BuyItemEvent::ShopData) { FIELDS(code, error, gem, oil, gold); }

DESCRIBE(InvBuyHeroEvent::HeroServerData) {
  FIELDS(hero_id, level, slot_index, defence, hp, exp, recover_start_time);
}

std::shared_ptr<HeroData> InvBuyHeroEvent_HeroServerData::NewHeroData() const {
  auto hero = std::make_shared<HeroData>();
  hero->objectID = hero_id;
  hero->level = level;
  hero->defencePos = defence;
  hero->slotIndex = slot_index;
  hero->exp = exp;
  const auto row = Conf::HeroConfManager::Instance()->GetConf(QELObjectID(hero_id));
  // An unknown hero, or one without upgrade rows, keeps the hp that HeroData starts with.
  if (row && !row->upgradeData.empty()) hero->hp = row->upgradeData.front()->hitPoints;
  return hero;
}

DESCRIBE(InvBuyHeroEvent, ZVSnsEvent) {
  FIELDS(shop_code);
  CONSTANTS(api_name);
}

const std::shared_ptr<InvBuyHeroEvent::ResultData>& InvBuyHeroEvent::Data() {
  return recordOnce(mData, RecvData());
}

void InvBuyHeroEvent::encode() {
  addJsonData("shop_code", shop_code);
  ZVSnsEvent::encode();
}

DESCRIBE(InvBuyHeroEvent::ResultData) { FIELDS(code, res, hero); }

DESCRIBE(InvBuyBagEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvBuyBagEvent::reinitGem() {
  // Only the gems are taken from this reply; the other resources stay at the defaults of
  // ServerResData. This happens even if "capacity" is missing and the bag is left alone.
  player().SyncServerData({.gem = recordOf<ServerResData>(RecvData())->gem});
  const JsonValue capacity = partOf(RecvData(), "capacity");
  if (capacity.isNone()) return;
  const int cells = jsToInt(capacity);
  // Reaching the limit only adds a tip; the bag is still refreshed with the new number of cells.
  if (cells >= ItemAssets::Instance()->maxCapacity) {
    showTip(Conf::LangMappingKeys::ITEM_TopLimit());
  }
  if (UIHerosAndBags* const bag = UIHerosAndBags::sInstance()) bag->refreshBagCapacity(cells);
}

DESCRIBE(GetAllItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllItemsEvent::getData() {
  const auto& items = *PlayerManager::instance()->items;
  // All times are cleared before the reply is examined, so an item that the server does not list
  // ends at 0, and so does every item when "ret" is false.
  for (const auto& item : items) item->lastBuyTime = 0;
  if (!GetJsonBool(partOf(RecvData(), "ret"))) return;
  const JsonValue bought = partOf(RecvData(), "items");
  if (!bought.list()) return;
  for (const JsonValue& entry : *bought.list()) {
    if (!entry.map()) continue;
    const int code = jsToInt(entry.map()->get("shop_code"));
    const auto item =
        std::ranges::find_if(items, [&](const auto& one) { return int(one->objectID) == code; });
    // An entry for an item that the local list does not have is passed over.
    if (item != items.end()) (*item)->lastBuyTime = jsToInt(entry.map()->get("last_buy_time"));
  }
}

DESCRIBE(SetItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetItemEvent::setData() {
  bool changed = false;
  for (const auto& item : *PlayerManager::instance()->items) {
    // Only values above 0 ask for an upload. An item at 1 is added and set to -1, so the next call
    // skips it; a refusal puts it back to 1 and it travels again.
    if (item->isDirty <= 0) continue;
    addJsonDataArray("item_list",
                     JsonMap{{"id", int(item->objectID)}, {"last_buy_time", item->lastBuyTime}});
    item->isDirty = -1;
    WhenRefused({item, [item = item.get()] { item->isDirty = 1; }});
    changed = true;
  }
  return changed;
}
