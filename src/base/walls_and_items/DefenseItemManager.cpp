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
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"

namespace QuvData {

DESCRIBE(DefenseItemManager) {}

namespace {

const MapExtraData::DefenseItems& itemsOf(bool isPlayer, bool isReplay = false) {
  static const MapExtraData::DefenseItems none;
  const auto& data = ZVGlobalDataManager::Instance()->GetExtraData(isPlayer, isReplay);
  return data ? data->equip_defense_items : none;
}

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
  return fired->empty() ? nullptr : fired;
}

int DefenseItemManager::HasDefenseItemNum(const std::string& /*item_code*/) {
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
  for (const ItemPtr& item : expiredItems()) cost += item->ItCf()->repair_cost;
  return cost;
}

// The server must know the present base first.
static void send(const std::shared_ptr<ZVSnsEvent>& evt, const ZVSnsEvent::SnsDlg& received) {
  SnsGameManager::instance()->BindAllSendData();
  evt->SetSnsDlg(received);
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

void DefenseItemManager::SendApplyDefenseItemEvent(int buildUid, const std::string& item_code,
                                                   const DefenseItemDlg& onDone) {
  const auto evt = std::make_shared<ApplyDefenseItemEvent>();
  evt->SetData(buildUid, item_code);
  send(evt, {this, [this, onDone](const std::shared_ptr<ZVSnsEvent>& reply) {
               OnItemsReceived(std::static_pointer_cast<ApplyDefenseItemEvent>(reply)->Data(),
                               onDone);
             }});
}

void DefenseItemManager::SendRemoveDefenseItemEvent(int buildUid, const DefenseItemDlg& onDone) {
  const auto evt = std::make_shared<RemoveDefenseItemEvent>();
  evt->SetData(buildUid);
  send(evt, {this, [this, onDone](const std::shared_ptr<ZVSnsEvent>& reply) {
               OnItemRemoved(std::static_pointer_cast<RemoveDefenseItemEvent>(reply)->Data(),
                             onDone);
             }});
}

void DefenseItemManager::SendRepairDefenseItemsEvent(const std::vector<int>& buildUids,
                                                     const DefenseItemDlg& onDone) {
  const auto evt = std::make_shared<RepairDefenseItemsEvent>();
  evt->SetData(buildUids);
  send(evt, {this, [this, onDone](const std::shared_ptr<ZVSnsEvent>& reply) {
               OnItemsReceived(std::static_pointer_cast<RepairDefenseItemsEvent>(reply)->Data(),
                               onDone);
             }});
}

void DefenseItemManager::RepairDefenseItem(const ItemPtr& item, const DefenseItemDlg& onDone) {
  if (item) SendRepairDefenseItemsEvent({item->build_id}, onDone);
}

void DefenseItemManager::RepairAllDefenseItems(const DefenseItemDlg& onDone) {
  if (itemsOf(true).empty()) return;
  std::vector<int> buildUids;
  for (const ItemPtr& item : expiredItems()) buildUids.push_back(item->build_id);
  SendRepairDefenseItemsEvent(buildUids, onDone);
}

void DefenseItemManager::OnItemsReceived(const ReplyPtr& reply, const DefenseItemDlg& onDone) {
  CheckAndSetDefenseItems(reply);
  if (reply) RefreshUi(reply->equip_defense_items);
  onDone(reply);
}

void DefenseItemManager::OnItemRemoved(const ReplyPtr& reply, const DefenseItemDlg& onDone) {
  if (MapExtraData* const data = CheckAndSetDefenseItems(reply)) {
    RefreshUi(data->FindMissingDefenseItems(reply->equip_defense_items));
  }
  onDone(reply);
}

MapExtraData* DefenseItemManager::CheckAndSetDefenseItems(const ReplyPtr& reply) {
  if (!reply || reply->code != 0) return nullptr;
  ItemDataManager::Instance()->SyncItems(reply->used_items);
  if (reply->res) player().SyncServerData(*reply->res);
  MapExtraData& data = ZVGlobalDataManager::Instance()->ExtraToChange(true);
  data.SyncDefenseItems(reply->equip_defense_items);
  return &data;
}

void DefenseItemManager::RefreshUi(const std::vector<ItemPtr>& list) {
  for (const ItemPtr& item : list) {
    const Ref<QELObject> object =
        QELCamera::instance()->buildSceneManager()->GetObjectFromID(item->build_id, false);
    auto* building = dynamic_cast<QELBuilding*>(object.get());
    if (!building) continue;
    building->AutoLoadItemData();
    building->RefreshDefenseItemStatus();
  }
}

}  // namespace QuvData
