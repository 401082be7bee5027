/*
 * Keeps the player's items in one flat list and finds them by guid, going through it from the
 * front. Items that come in, singly or from the backend's data, are linked to the current player,
 * so PlayerManager must have one by then.
 */
#include "inventory/items/BagItemData.h"

#include "core/json/JsonDataReflector.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"

DESCRIBE(BagItemData) { FIELDS(capacity, next_decompose_ts, items, heros); }

// An item asks the player for its smithing and for the hero that wears it.
static void belongsToPlayer(Inv::Item& item) {
  const std::shared_ptr<PlayerData>& player = PlayerManager::instance()->Player;
  item.SetISmithData(player);
  item.SetIHeroData(player);
}

// Does not look for duplicates: an item added twice stands in the list twice.
void BagItemData::AddItem(const std::shared_ptr<Inv::Item>& it) {
  belongsToPlayer(*it);
  items.push_back(it);
}

// Null if no item has this guid.
std::shared_ptr<Inv::Item> BagItemData::getItemByGuid(const std::string& item_guid) const {
  const auto found = std::ranges::find(items, item_guid, &Inv::Item::item_guid);
  return found == items.end() ? nullptr : *found;
}

void BagItemData::removeItem(const Inv::Item& itRef) { removeItem(itRef.item_guid); }

// An unknown guid changes nothing.
void BagItemData::removeItem(const std::string& item_guid) {
  const auto found = std::ranges::find(items, item_guid, &Inv::Item::item_guid);
  if (found != items.end()) items.erase(found);
}

// Heroes are compared by objectID, and the one already there is kept.
void BagItemData::AddHero(const std::shared_ptr<HeroData>& hero) {
  const auto isThis = [&](const auto& one) { return one->objectID == hero->objectID; };
  if (std::ranges::none_of(heros, isThis)) heros.push_back(hero);
}

// The heroes stay in the list, but lose what they wear.
void BagItemData::Clear() {
  items.clear();
  for (const std::shared_ptr<HeroData>& hero : heros) hero->equipment_list->clear();
}

// Numbers missing from the data keep their value, while the item list is replaced as a whole.
// Heroes are not read here.
void BagItemData::deserializeBagItems(const JsonMap& hs) {
  const auto read = [&](const char* key, int& number) {
    const JsonValue* const value = hs.find(key);
    if (value) number = VqJson::JsonDataReflector::ToInt(*value);
  };
  read("capacity", capacity);
  read("next_decompose_ts", next_decompose_ts);
  items = ItemDataManager::deserializeItems(hs.get("items"));
  for (const std::shared_ptr<Inv::Item>& item : items) belongsToPlayer(*item);
}
