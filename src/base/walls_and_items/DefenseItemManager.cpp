/*
 * Looks up, counts, mounts, removes and repairs the defence items of buildings. Questions are
 * answered from the extra data of the player's or the other base, which this class reads through
 * itemsOf and keeps no copy of. Changes go to the server first; only when it agrees does Take
 * write the bag, the resources and the mounted items, after which RefreshUi has the buildings
 * concerned load their item again.
 */
#include "base/walls_and_items/DefenseItemManager.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/scene/MapExtraData.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/walls_and_items/ApplyDefenseItemEvent.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "battle_session/replay/ReplayManager.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QELCamera.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"

namespace QuvData {

DESCRIBE(DefenseItemManager) {}

namespace {

const MapExtraData::DefenseItems& itemsOf(bool isPlayer, bool isReplay = false) {
  // Gives the returned reference something to point to while a base has no extra data, so callers
  // can loop without a check.
  static const MapExtraData::DefenseItems none;
  const auto& data = ZVGlobalDataManager::Instance()->GetExtraData(isPlayer, isReplay);
  return data ? data->equip_defense_items : none;
}

// Only the player's own base is searched. The result is a new list that shares the items, so it
// stays whole if the extra data changes later.
MapExtraData::DefenseItems expiredItems() {
  MapExtraData::DefenseItems expired;
  std::ranges::copy_if(itemsOf(true), std::back_inserter(expired),
                       [](const auto& item) { return !item->IsEffective(); });
  return expired;
}

}  // namespace

DefenseItemManager::ItemPtr DefenseItemManager::FindDefenseItem(int buildUid) {
  const Ref<ReplayManager> replay = ReplayManager::instance();
  return MapExtraData::FindDefenseItemFromList(
      itemsOf(QELCamera::instance()->IsPlayerScene(), replay && replay->isReplay), buildUid);
}

std::shared_ptr<JsonList> DefenseItemManager::GetBeAttackedArray() {
  const auto fired = std::make_shared<JsonList>();
  for (const ItemPtr& item : itemsOf(false)) {
    if (item->BeAttacked()) fired->push_back(item->build_id);
  }
  // Null stands for an empty list. If of the items on buildings 7 and 9 only the second went off,
  // the list holds just 9.
  return fired->empty() ? nullptr : fired;
}

int DefenseItemManager::HasDefenseItemNum(const std::string& /*item_code*/) {
  // Mounted items count one each, those in the bag by their stack: 3 mounted and stacks of 2 and 4
  // make 9.
  int count = static_cast<int>(itemsOf(true).size());
  for (const auto& item :
       ItemDataManager::Instance()->getCategories<Inv::DefenseItem>(Inv::Item::InTheBag)) {
    count += item->stack;
  }
  return count;
}

bool DefenseItemManager::HasRepairDefenseItem() { return !expiredItems().empty(); }

int DefenseItemManager::RepairAllDefenseItemsCost() {
  int cost = 0;
  // ItCf needs no check here: an item without a configuration counts as effective, so expiredItems
  // leaves it out.
  for (const ItemPtr& item : expiredItems()) cost += item->ItCf()->repair_cost;
  return cost;
}

void DefenseItemManager::SendApplyDefenseItemEvent(int buildUid, const std::string& item_code,
                                                   const Action& mounted) {
  const auto request = std::make_shared<ApplyDefenseItemEvent>();
  request->SetData(buildUid, item_code);
  askBackend(this, request, [this, mounted](const auto& agreed) {
    TakeChanged(*agreed->Data());
    // Called last, when data and buildings are up to date, and without a check, so the caller must
    // pass something that can be called.
    mounted();
  });
}

void DefenseItemManager::SendRemoveDefenseItemEvent(int buildUid) {
  const auto request = std::make_shared<RemoveDefenseItemEvent>();
  request->SetData(buildUid);
  askBackend(this, request, [this](const auto& agreed) {
    const auto reply = agreed->Data();
    // Take has to run first, as the search is made on the data it returns. The buildings to
    // refresh come from that search and not straight from the reply, as they do in TakeChanged.
    RefreshUi(Take(*reply).FindMissingDefenseItems(reply->equip_defense_items));
  });
}

void DefenseItemManager::SendRepairDefenseItemsEvent(const std::vector<int>& buildUids) {
  const auto request = std::make_shared<RepairDefenseItemsEvent>();
  request->SetData(buildUids);
  askBackend(this, request, [this](const auto& agreed) { TakeChanged(*agreed->Data()); });
}

void DefenseItemManager::RepairDefenseItem(const ItemPtr& item) {
  if (item) SendRepairDefenseItemsEvent({item->build_id});
}

void DefenseItemManager::RepairAllDefenseItems() {
  std::vector<int> buildUids;
  for (const ItemPtr& item : expiredItems()) buildUids.push_back(item->build_id);
  if (ZVGlobalDataManager::Instance()->GetExtraData(true, false)) {
    SendRepairDefenseItemsEvent(buildUids);
  }
}

MapExtraData& DefenseItemManager::Take(const ServerDefenseItemData& reply) {
  // Used items and resources are synced before the mounted items; the extra data is handed back so
  // that the caller can go on working with it.
  ItemDataManager::Instance()->SyncItems(reply.used_items);
  if (reply.res) player().SyncServerData(*reply.res);
  MapExtraData& data = ZVGlobalDataManager::Instance()->ExtraToChange(true);
  data.SyncDefenseItems(reply.equip_defense_items);
  return data;
}

void DefenseItemManager::TakeChanged(const ServerDefenseItemData& reply) {
  // The data must be new before the buildings are told, or they would load the old state.
  Take(reply);
  RefreshUi(reply.equip_defense_items);
}

void DefenseItemManager::RefreshUi(const std::vector<ItemPtr>& list) {
  for (const ItemPtr& item : list) {
    const Ref<QELObject> object =
        QELCamera::instance()->buildSceneManager()->GetObjectFromID(item->build_id, false);
    auto* building = dynamic_cast<QELBuilding*>(object.get());
    // An id may lead to no object in this scene, or to one that is no building; such items are
    // passed over.
    if (!building) continue;
    building->AutoLoadItemData();
    building->RefreshDefenseItemStatus();
  }
}

}  // namespace QuvData
