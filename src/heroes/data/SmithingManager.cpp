/*
 * Gathers the smithable items of the player's bag, narrows them to one part of the equipment and
 * carries out smithing and upgrades through the backend. EnterSmithing builds the full list, and
 * LoadPartItems filters it by the part that SetPartIndex has set, so they must run in that order.
 * The chosen item is kept for the requests, and its guid is remembered by part. Observers learn of
 * loaded lists, replies and refusals through Notify.
 */
#include "heroes/data/SmithingManager.h"

#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "heroes/data/RequiredConfig.h"
#include "heroes/data/SmithingItemEvent.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/SmithData.h"
#include "net/requests/AskBackend.h"

namespace QuvData {

DESCRIBE_ENUM(SmithDataSk) {
  MEMBERS(None, GetServerSmithes, LoadAllSmithes, LoadParts, SmithItem, Upgrade, Done);
}

DESCRIBE(ISmithAdapter) {}

DESCRIBE(SmithingManager) {}

void SmithingManager::EnterSmithing() {
  mLastSelPart = static_cast<int>(EConfig::Parts::head);
  LoadAllSmithItems();
  Notify(SmithDataSk::LoadAllSmithes, Value::from(mAllSmithItems));
}

void SmithingManager::LoadPartItems() {
  if (mAllSmithItems.empty()) return;
  mSelPartItems.clear();
  for (const ItemPtr& item : mAllSmithItems) {
    const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item->ItCf());
    // The full list is rebuilt only by EnterSmithing, so it may still hold items used up since
    // then; the test of the stack leaves those out.
    if (item->stack >= 1 && row && static_cast<int>(row->part) == mLastSelPart) {
      mSelPartItems.push_back(item);
    }
  }
  std::ranges::stable_sort(
      mSelPartItems, [](const ItemPtr& a, const ItemPtr& b) { return ItemSmithComp(*a, *b) < 0; });
  Notify(SmithDataSk::LoadParts, Value::from(mSelPartItems));
}

int SmithingManager::SetPartIndex(int tab) {
  using enum EConfig::Parts;
  constexpr std::array parts = {head, weapon, shield, neck, chest, feet};  // as the tabs stand
  // Tab 1 gives the weapon. A tab outside 0 to 5 changes nothing, and the part set before is
  // returned.
  if (tab >= 0 && tab < static_cast<int>(parts.size())) mLastSelPart = static_cast<int>(parts[tab]);
  return mLastSelPart;
}

void SmithingManager::SelSmith(const ItemPtr& item) {
  mSelItem = item;
  // The guid is filed under the part now open, not under one read from the item. Passing null
  // drops the choice but keeps what was remembered.
  if (item) SetLastSelectedPart(*item);
}

SmithingManager::ItemPtr SmithingManager::LastSelectPart() const {
  const std::string* const guid = mSelectedGuids.find(mLastSelPart);
  // The search covers only the list of the open part, so LoadPartItems must have run for it. A
  // remembered item that is no longer listed gives null.
  const auto item =
      guid ? std::ranges::find(mSelPartItems, *guid, &Inv::Item::item_guid) : mSelPartItems.end();
  return item == mSelPartItems.end() ? nullptr : *item;
}

void SmithingManager::SendSmithingItemEvent(
    const std::vector<std::shared_ptr<RequiredConfig>>& reqItems, int smLv) {
  std::vector<std::string> guids;
  for (const auto& required : reqItems) {
    // The items of all requirements go into one list: 2 for the first and 3 for the second make 5
    // guids. An item must have been chosen before, as its guid is needed here.
    for (const ItemPtr& item : required->SetExcludeUpgradeBagItems(mSelItem->item_guid)) {
      guids.push_back(item->item_guid);
    }
  }
  const auto request = std::make_shared<SmithingItemEvent>();
  request->SetCustomData(mSelItem->item_guid, smLv, guids);
  // A refusal is told under the same key but with an empty value, so observers must be ready for a
  // SmithItem without a reply.
  request->WhenRefused({this, [this] { Notify(SmithDataSk::SmithItem, {}); }});
  askBackend(this, request, [this](const auto& answered) { OnSmithingItemReceived(answered); });
}

void SmithingManager::SendUpgradeSmithingItemEvent(int smLv) {
  if (!mSelItem || !mSelItem->SmData()) return;
  const auto request = std::make_shared<UpgradeSmithingItemEvent>();
  request->SetCustomData(mSelItem->item_guid, smLv);
  request->WhenRefused({this, [this] { Notify(SmithDataSk::Upgrade, {}); }});
  askBackend(this, request,
             [this](const auto& answered) { OnUpgradeSmithingItemReceived(answered); });
}

void SmithingManager::RequestSmithingItemList() {
  const auto request = std::make_shared<GetSmithingItemListEvent>();
  askInBackground(this, request,
                  [this](const auto& answered) { OnSmithingItemListReceived(answered); });
}

void SmithingManager::AddSmithing(ISmithAdapter* observer) {
  const Delegate<void(SmithDataSk, const Value&)> call = {observer,
                                                          &ISmithAdapter::OnSmithingDataChanged};
  // The same observer is entered once however often it is added, so a single RemoveSmithing is
  // enough.
  if (std::ranges::find(mObservers, call) == mObservers.end()) mObservers.push_back(call);
}

void SmithingManager::RemoveSmithing(ISmithAdapter* observer) {
  std::erase(mObservers, Delegate<void(SmithDataSk, const Value&)>(
                             observer, &ISmithAdapter::OnSmithingDataChanged));
}

void SmithingManager::ClearSmithings() { mObservers.clear(); }

void SmithingManager::LoadAllSmithItems() {
  const auto& bag = ItemDataManager::Instance()->SelfData();
  // Without bag data the former list stays as it was.
  if (!bag) return;
  mAllSmithItems.clear();
  for (const ItemPtr& item : bag->items) {
    if (Conf::ItemConfManager::Instance()->GetSmithConf(item->item_code)) {
      mAllSmithItems.push_back(item);
    }
  }
}

void SmithingManager::SetLastSelectedPart(const Inv::Item& item) {
  mSelectedGuids[mLastSelPart] = item.item_guid;
}

int SmithingManager::ItemSmithComp(const Inv::Item& a, const Inv::Item& b) {
  // The smithing level decides, and the item's level only breaks ties: 3 with level 10 comes
  // before 2 with level 50. A negative result puts a first, so the list starts with the highest.
  const std::pair first(a.SmLevel(), a.level), second(b.SmLevel(), b.level);
  return first > second ? -1 : first < second ? 1 : 0;
}

void SmithingManager::Notify(SmithDataSk sk, const Value& args) {
  // The loop runs over a copy, so observers may add or remove entries while they are called; that
  // counts from the next notice on. Those added last are called first.
  const auto observers = mObservers;
  for (auto observer = observers.rbegin(); observer != observers.rend(); ++observer) {
    (*observer)(sk, args);
  }
}

void SmithingManager::OnSmithingItemReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<SmithingItemEvent>(evt);
  if (!request) return;
  const auto reply = request->Data();
  // Resources, used items and smithing levels are all brought up to date before the notice, so
  // observers read the new state. With another code nothing is applied, but the notice still goes
  // out with the reply.
  if (reply->code == 0) {
    PlayerData& player = ::player();
    player.SyncCheckServerData(reply->res);
    ItemDataManager::Instance()->RemovedUsedItems(reply->use_items);
    player.SyncSmithingItemList(reply->smithing_item_list);
  }
  Notify(SmithDataSk::SmithItem, reply);
}

void SmithingManager::OnUpgradeSmithingItemReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<UpgradeSmithingItemEvent>(evt);
  if (!request) return;
  const auto reply = request->Data();
  player().SyncSmithingItemList(reply->smithing_item_list);
  reply->ShowMessage();
  Notify(SmithDataSk::Upgrade, reply);
}

void SmithingManager::OnSmithingItemListReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (std::dynamic_pointer_cast<GetSmithingItemListEvent>(evt)) {
    Notify(SmithDataSk::GetServerSmithes, {});
  }
}

}  // namespace QuvData
