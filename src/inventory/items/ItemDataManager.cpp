/*
 * Keeps the player's items in step with the server and answers questions about them. The bag
 * arrives as a whole, at login or by request, and replaces the old one; later replies change
 * single items through setRecvItem or removeItemWithCheck, which tell the listeners. While there
 * is no bag, most queries answer as if it were empty. Items come into being in two ways: from a
 * JSON record or from a table row, and in both the row decides the class.
 */
#include "inventory/items/ItemDataManager.h"

#include "api/items/BuyItemEvent.h"
#include "api/items/InvGetItemsEvent.h"
#include "api/items/InvUseItemEvent.h"
#include "config/items/ConsumableConf.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "config/items/NewQualityConf.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/patterns/ZVEventManager.h"
#include "engine/store/Codecs.h"
#include "engine/time/Clock.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataTester.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(ItemDataManager, Component) {}

DESCRIBE_ENUM(ItemDataManager::cItemEvtName) { MEMBERS(None, Refresh); }

using Conf::ItemConfManager;
using Inv::Item;
using VqJson::JsonDataReflector;

// The reference is shared with IsCreated, which can therefore ask whether a manager exists without
// making one.
Ref<ItemDataManager> ItemDataManager::Instance() {
  if (!*live<ItemDataManager>)
    *live<ItemDataManager> = UISingletonManager::Instance()->Singleton<ItemDataManager>();
  return *live<ItemDataManager>;
}

bool ItemDataManager::IsCreated() { return bool(*live<ItemDataManager>); }

// On waking, since the login reads items in the step in which it first asks for the bag.
void ItemDataManager::onWake() {
  // Wherever the reflector meets an Item in JSON, this parser picks the real class by the record's
  // item_code.
  const auto parse = [](const Type&, const JsonValue& record) {
    return Value::from(deserializeCustomItem(record));
  };
  JsonDataReflector::Instance()->RegisterCustomParser(typeOf<Item>(), {this, parse});
  ZVSnsProxy::Instance()->addListener({this, &ItemDataManager::snsReceived}, true);
}

void ItemDataManager::onDestroy() {
  // The proxy is touched only while it exists, so that shutting down does not ask for a new one.
  if (ZVSnsProxy::IsCreated()) {
    ZVSnsProxy::Instance()->removeListener({this, &ItemDataManager::snsReceived});
  }
  JsonDataReflector::Instance()->UnregisterCustomParser(typeOf<Item>());
}

// A login without item data still gives an empty bag, so that later replies have somewhere to go.
// Completion is reported as 0 in both cases.
void ItemDataManager::OnLoginItemDataReceived(const std::shared_ptr<JsonMap>& dt) {
  mSelfData = std::make_shared<BagItemData>();
  if (dt) mSelfData->deserializeBagItems(*dt);
  onLoadItemComplete(0);
}

void ItemDataManager::getItemsFromServerByUID(const std::string& uid,
                                              const Delegate<void(int)>& completeCall) {
  // There is one place for the callback: a later call replaces it, and the login reports to it as
  // well.
  onLoadItemComplete = completeCall;
  const auto request = std::make_shared<InvGetItemsEvent>();
  request->playerUID = uid;
  askInBackground(this, request, [this](const auto& answered) {
    OnItemsLoaded(answered->CodeErr(), answered->Data());
  });
}

// A reply that tells an error, or holds no items, leaves the bag as it is.
void ItemDataManager::OnItemsLoaded(int code, const std::shared_ptr<JsonMap>& reply) {
  if (code == 0 && reply && reply->get("items").list()) {
    mSelfData = std::make_shared<BagItemData>();
    mSelfData->deserializeBagItems(*reply);
  }
  // Called after the bag is in place, and also on failure, so the code is what tells the caller
  // whether items came.
  onLoadItemComplete(code);
}

void ItemDataManager::buyBagCapacity() {
  // The reply is used for the gems only; the capacity is not changed here.
  askBackend(this, std::make_shared<InvBuyBagEvent>(), [](const auto& bought) {
    Log::info("buy bag capacity! reinitGem.....");
    bought->reinitGem();
  });
}

void ItemDataManager::saveData() { ItemDataTester::saveData(); }

// Replies may come before the bag, which is loaded as a whole, and when the game has ended.
void ItemDataManager::setRecvItem(const std::shared_ptr<Item>& newIt) {
  if (!mSelfData || !newIt || !newIt->CanAddToBag()) return;
  std::shared_ptr<Item> held = mSelfData->getItemByGuid(newIt->item_guid);
  // Read before CopyProperties, which overwrites the stack of the held item.
  const int oldStack = held ? held->stack : 0;
  if (held) {
    // The known object is updated, not replaced, because windows and heroes may share it.
    held->CopyProperties(*newIt);
  } else {
    held = newIt;
    mSelfData->AddItem(held);
  }
  // Has to follow the copying, which also carries over add_stack. With 3 held and 5 received it is
  // 2; with 0 received it is -3. For a new item it is the whole stack.
  held->add_stack = newIt->add_stack = newIt->stack - oldStack;
  // An empty stack leaves the bag before the listeners hear of it, and they still get the object
  // to see what went.
  if (held->stack < 1) mSelfData->removeItem(*held);
  ZVTools::ZVEventManager::Instance()->DispatchEvent(enumText(cItemEvtName::Refresh), held);
  NotifyChanged(held);
}

void ItemDataManager::SyncItems(const Items& items) {
  for (const std::shared_ptr<Item>& item : items) setRecvItem(item);
}

// Takes over nothing but the stack, and removes the item once that is below 1. True means that the
// bag held the item, even if it is gone now.
bool ItemDataManager::changedItemFromNew(const Item& newIt) {
  const std::shared_ptr<Item> held =
      mSelfData ? mSelfData->getItemByGuid(newIt.item_guid) : nullptr;
  if (!held) return false;
  held->stack = newIt.stack;
  if (held->stack < 1) mSelfData->removeItem(*held);
  return true;
}

void ItemDataManager::removeItemWithCheck(const std::shared_ptr<Item>& itRef) {
  if (!itRef) return;
  changedItemFromNew(*itRef);
  // Listeners get the object that was passed in, not the one from the bag, and are told even when
  // the bag did not hold it.
  NotifyChanged(itRef);
}

void ItemDataManager::RemovedUsedItems(const Items& usedItems) {
  for (const std::shared_ptr<Item>& item : usedItems) removeItemWithCheck(item);
}

void ItemDataManager::AddGainItems(const Items& gainItems) { SyncItems(gainItems); }

void ItemDataManager::usedItem(const std::shared_ptr<InvUseItemEvent>& uEvt) {
  // The bag is brought up to date first, so those who listen to onItemUsed already see the new
  // stack.
  removeItemWithCheck(uEvt->Data()->item);
  onItemUsed(uEvt);
}

// Takes the item out whatever its stack. Unlike removeItemWithCheck it needs an existing bag and
// an item that is not null.
void ItemDataManager::removeItem(const std::shared_ptr<Item>& itRef) {
  mSelfData->removeItem(*itRef);
  NotifyChanged(itRef);
}

void ItemDataManager::NotifyChanged(const std::shared_ptr<Item>& itRef) { onItemChanged(itRef); }

// Heroes may come before the bag, and where there is none.
void ItemDataManager::AddHero(const std::shared_ptr<HeroData>& hero) {
  if (!mSelfData) mSelfData = std::make_shared<BagItemData>();
  mSelfData->AddHero(hero);
}

// Fills up a started stack of the same code first and takes a new cell only if there is none. Null
// means no bag, no free cell, or a row whose class is no item.
std::shared_ptr<Item> ItemDataManager::addItemToBag(const std::shared_ptr<ItemConfig>& itCf) {
  if (!mSelfData) return nullptr;
  const auto hasRoom = [&](const std::shared_ptr<Item>& item) {
    return item->item_code == itCf->item_code && item->ItCf() &&
           item->stack < item->ItCf()->max_stack;
  };
  const auto open = std::ranges::find_if(mSelfData->items, hasRoom);
  // Kinds that cannot be stacked always need a cell. With a max_stack of 99, a stack of 98 grows
  // to 99, and the next item starts a new one.
  if (itCf->max_stack >= 2 && open != mSelfData->items.end()) {
    ++(*open)->stack;
    return *open;
  }
  const int cell = getEmptyCell();
  if (cell < 0) {
    Log::info("Bag is full.");
    return nullptr;
  }
  const std::shared_ptr<Item> made = newItemInstance(itCf, cell);
  if (made) {
    mSelfData->AddItem(made);
    NotifyChanged(made);
  }
  return made;
}

const ItemDataManager::Items& ItemDataManager::AllItems() const {
  // Static, so that the returned reference stays valid when there is no bag.
  static const Items none;
  return mSelfData ? mSelfData->items : none;
}

int ItemDataManager::PlaceOf(const Item& item) { return item.place; }

template <class Matches>
static ItemDataManager::Items filtered(const ItemDataManager::Items& items,
                                       const Matches& matches) {
  ItemDataManager::Items found;
  std::ranges::copy_if(items, std::back_inserter(found),
                       [&](const std::shared_ptr<Item>& item) { return matches(*item); });
  return found;
}

std::shared_ptr<Item> ItemDataManager::getItemByGuid(const std::string& item_guid,
                                                     const BagItemData* searchData) const {
  // Another bag can be searched in place of the player's own.
  const BagItemData* const bag = searchData ? searchData : mSelfData.get();
  return bag ? bag->getItemByGuid(item_guid) : nullptr;
}

std::shared_ptr<ItemConfig> ItemDataManager::getItemConfigByCode(
    const std::string& item_code) const {
  return ItemConfManager::Instance()->getItemConfig(item_code);
}

// Adds up the stacks wherever the items are, so worn ones count too.
int ItemDataManager::GetItemNumber(const std::string& item_code) const {
  return getLeftNumber(
      filtered(AllItems(), [&](const Item& item) { return item.item_code == item_code; }));
}

// Takes the first in the order of the list, in any place, and skips empty stacks.
std::shared_ptr<Item> ItemDataManager::GetFirstItemByCode(const std::string& item_code) const {
  const Items& items = AllItems();
  const auto found = std::ranges::find_if(items, [&](const std::shared_ptr<Item>& item) {
    return item->item_code == item_code && item->stack >= 1;
  });
  return found == items.end() ? nullptr : *found;
}

// The highest level that items of this code can have; -1 when their quality has no levels.
static int highestLevel(const std::string& item_code) {
  const std::shared_ptr<ItemConfig> row = ItemConfManager::Instance()->getItemConfig(item_code);
  if (!row) return -1;
  const auto worn = std::dynamic_pointer_cast<Conf::EquipmentConf>(row);
  // Only equipment rows know is_artifact; other kinds ask with -1.
  const auto quality =
      ItemConfManager::Instance()->GetQualityConf(row->quality, worn ? worn->is_artifact : -1);
  // Levels start at 0, so the number of upgrade rows is also the top level: 10 rows allow level
  // 10.
  return quality ? static_cast<int>(quality->upgradeDatas.size()) : -1;
}

// Finds other items of the same code and place that have at least the given level, and keeps only
// those of the lowest level among them. Asked for level 2 with items at 3, 3 and 5, it returns the
// two at 3.
ItemDataManager::Items ItemDataManager::getSameItemsByCode(const std::string& item_guid,
                                                           const std::string& item_code, int place,
                                                           int level) const {
  const int highest = highestLevel(item_code);
  const Items same = filtered(AllItems(), [&](const Item& item) {
    // The given item itself is left out. When the quality has no levels, highest is -1 and nothing
    // of level 0 or more passes.
    return item.item_guid != item_guid && item.item_code == item_code && item.place == place &&
           item.level >= level && item.level <= highest;
  });
  // Returning here matters, since min_element on an empty list gives its end, which must not be
  // read.
  if (same.empty()) return same;
  const int lowest =
      (*std::ranges::min_element(same, {}, [](const auto& item) { return item->level; }))->level;
  return filtered(same, [&](const Item& item) { return item.level == lowest; });
}

// Wants exactly the given level. The highest level is only used to see whether the quality has
// levels; it sets no limit here.
ItemDataManager::Items ItemDataManager::GetSameItemsLevelByCode(const std::string& item_guid,
                                                                const std::string& item_code,
                                                                int place, int level) const {
  if (highestLevel(item_code) < 0) return {};
  return filtered(AllItems(), [&](const Item& item) {
    return item.item_guid != item_guid && item.item_code == item_code && item.place == place &&
           item.level == level;
  });
}

// Counts pieces, not entries: stacks of 5 and 3 give 8.
int ItemDataManager::getLeftNumber(const Items& lst) const {
  int sum = 0;
  for (const std::shared_ptr<Item>& item : lst) sum += item->stack;
  return sum;
}

// Looks at the bag only, and through getSameItemsByCode at the lowest level there: 3 pieces of
// level 0 and 2 of level 1 give 3. GetItemNumber counts all levels and places.
int ItemDataManager::getLeftNumber(const std::string& itemCode) const {
  return getLeftNumber(getSameItemsByCode("", itemCode, Item::InTheBag, 0));
}

// Null means that there is no bag; an empty list means that the bag has no coins of this type.
std::shared_ptr<ItemDataManager::Items> ItemDataManager::GetCustomCoins(int cTp) const {
  if (!mSelfData) return nullptr;
  return std::make_shared<Items>(filtered(mSelfData->items, [&](const Item& item) {
    // The item's class is checked before the row, which spares other items the lookup.
    if (!dynamic_cast<const Inv::Coin*>(&item)) return false;
    const auto row = std::dynamic_pointer_cast<Conf::CoinConf>(item.ItCf());
    return row && static_cast<int>(row->coin_type) == cTp;
  }));
}

// Gathers what sortBagRefs has marked. Null stands for no items at all, an empty list for none
// that moved.
std::shared_ptr<ItemDataManager::Items> ItemDataManager::MovedItems() const {
  if (AllItems().empty()) return nullptr;
  return std::make_shared<Items>(
      filtered(AllItems(), [](const Item& item) { return item.OpType() == Item::CType::Moved; }));
}

// Gives the lowest free cell, or -1 when the bag is full or missing. Each cell is checked against
// all items, so avoid calling it in a tight loop.
int ItemDataManager::getEmptyCell() const {
  const int cells = mSelfData ? mSelfData->capacity : 0;
  for (int cell = 0; cell < cells; ++cell) {
    if (!isOccupied(cell)) return cell;
  }
  return -1;
}

bool ItemDataManager::isOccupied(int pos) const {
  return std::ranges::any_of(AllItems(), [&](const std::shared_ptr<Item>& item) {
    // Worn items keep a position too, so the place has to be checked, or they would block cells.
    return item->place == Item::InTheBag && item->position == pos;
  });
}

// Each item in the bag takes one cell whatever its stack: a capacity of 50 with 48 items leaves 2.
// The result is negative if there are more items than cells.
int ItemDataManager::EmptyCellNumber() const {
  const auto inBag = [](const std::shared_ptr<Item>& item) {
    return item->place == Item::InTheBag;
  };
  return (mSelfData ? mSelfData->capacity : 0) -
         static_cast<int>(std::ranges::count_if(AllItems(), inBag));
}

// Seconds left, never below 0: a time of 1000 gives 60 at 940 and 0 at 1010. It reads the bag
// directly, so one must exist.
int ItemDataManager::CountDown() const {
  return std::max(mSelfData->next_decompose_ts - UnixStamp(Clock::unixSeconds()), 0);
}

// The server's time wins whenever SnsGlobal exists; the argument is used only without it.
int ItemDataManager::UnixStamp(std::int64_t seconds) {
  const SnsGlobal* const global = SnsGlobal::instance();
  return global ? global->GetIntServerTime() : static_cast<int>(seconds);
}

// Makes a single piece with a fresh guid but does not put it into the bag, which is up to the
// caller. The place is the one its constructor sets, so Cash starts in the wallet.
std::shared_ptr<Item> ItemDataManager::newItemInstance(const std::shared_ptr<ItemConfig>& itCf,
                                                       int position) {
  const std::shared_ptr<Item> item = Item::NewInstance(*itCf->ItemType());
  if (!item) return nullptr;
  item->item_guid = codec::guid();
  item->item_code = itCf->item_code;
  item->position = position;
  item->stack = 1;
  // Handing over the row saves the lookup and ties the item to exactly this row.
  item->ItCf(itCf);
  return item;
}

// For showing only: the item gets a level and is marked as a sample, and its cell 0 reserves
// nothing, because it never enters the bag here.
std::shared_ptr<Item> ItemDataManager::newDefaultItem(const std::shared_ptr<ItemConfig>& itCf,
                                                      int level) {
  const std::shared_ptr<Item> item = newItemInstance(itCf, 0);
  if (!item) return nullptr;
  item->level = level;
  item->IsSample(true);
  return item;
}

std::shared_ptr<Item> ItemDataManager::newDefaultItem(const std::string& prop_code, int level) {
  const std::shared_ptr<ItemConfig> row = getItemConfigByCode(prop_code);
  return row ? newDefaultItem(row, level) : nullptr;
}

std::shared_ptr<Item> ItemDataManager::deserializeCustomItem(const JsonValue& srcDt) {
  const JsonMap* const record = srcDt.map();
  if (!record) return nullptr;
  // Without a row for the code there is no way to tell the class, so the record gives null.
  const auto row = ItemConfManager::Instance()->getItemConfig(record->get("item_code").text());
  if (!row) return nullptr;
  // Asks for the class that the row names, not for Item, whose registered parser leads back to
  // this function.
  const auto item = JsonDataReflector::Instance()
                        ->getObjectFromJsonData(*row->ItemType(), srcDt)
                        .as<std::shared_ptr<Item>>();
  if (item) item->ItCf(row);
  return item;
}

// Anything but a list gives no items. Records with unknown codes are dropped silently, so the
// result can be shorter than the list.
ItemDataManager::Items ItemDataManager::deserializeItems(const JsonValue& sObj) {
  const JsonList* const records = sObj.list();
  if (!records) return {};
  Items items;
  for (const JsonValue& record : *records) {
    if (record.isNone()) continue;
    // Thrown outside the try block, so an entry of the wrong shape ends the whole list, while an
    // empty one is passed over.
    if (!record.map()) throw std::invalid_argument("a list of items holds what is no item");
    try {
      if (auto item = deserializeCustomItem(record)) items.push_back(std::move(item));
    } catch (const std::exception& error) {
      Log::info("Error==>{} {}", error.what(), VqJson::RuntimeJSON::jsonEncode(record));
    }
  }
  return items;
}
