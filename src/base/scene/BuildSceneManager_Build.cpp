// Building, upgrading, repairing and selling, and the builders who do it. Each operation checks
// what it costs, takes it, tells the building, and writes the action down for the next upload.
#include "alliance/guild/QelJoinUnionManager.h"
#include "base/buildings/Hut.h"
#include "base/nature/QELNatural.h"
#include "base/resources/ResourceCollector.h"
#include "base/resources/Vault.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/CConfirmBuild.h"
#include "base/walls_and_items/ApplyDefenseItemEvent.h"
#include "base/walls_and_items/DefenseItemManager.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "battle/defences/TrapTime.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "config/core/GameSettingsConfManager.h"
#include "devtools/level_editor/EditMode.h"
#include "devtools/level_editor/PanelEdit.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/map/Direct.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/hud/BuildUI.h"

using Paid = StatisticsLog::PAY_DIAMOND_WHERE_LIST;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

namespace {

// Marks work whose remaining time is not given. RequestHut skips a builder on such work, because
// OfferBuilder could not turn this number into a sensible price in gems.
constexpr int noTime = std::numeric_limits<int>::max();

// Reads the cost at the moment of the call, so a caller that needs the cost from before a change
// of state must take it first.
Price priceOf(const QELBuilding& building) {
  return {building.upgradeResource(), building.upgradeCost()};
}

// The level is passed separately because callers differ: building and upgrading give the next one,
// repairs and finishing early give the present one.
Deal dealOf(Where action, const QELBuilding& building, int level) {
  return {
      .action = action, .building = building.objectID, .uid = building.uID, .buildingLevel = level};
}

void tell(const QELObject& object, QELMessageID message) {
  MessageRouter::instance()->SendMessage(message, object.uID, object.uID, 0);
}

}  // namespace

// Null when nothing is selected or the selection is not a building, so callers test the result
// before using it.
QELBuilding* BuildSceneManager::SelectedBuilding() const {
  return mSelected ? mSelected->get<QELBuilding>() : nullptr;
}

// The operation goes on once gems have bought what is missing, for the same building.
void BuildSceneManager::WaitForExchange(GemEventType type) {
  mEventType = type;
  mEventTarget = mSelected;
}

// Place, price and builder are checked in this order before anything is charged, so a refusal at
// any step leaves the resources as they were.
void BuildSceneManager::Build() {
  QELBuilding* building = SelectedBuilding();
  if (!building) return;
  // In edit mode the building is confirmed without a check of place, price or builder, and nothing
  // is charged or written down here.
  if (SnsGlobal::instance()->isEditMode) {
    building->ConfirmBuild();
    building->ConfirmBuildPost();
    tell(*building, MSG_RESERVED_Enter);
    SnsGlobal::instance()->EditMode->panelEdit->SetBuildInfo(building);
    return;
  }
  if (MapManager::instance()->IsOccupancy(building->BuildingRect())) return;
  const Price price = priceOf(*building);
  if (!HasEnoughResource(price)) return WaitForExchange(GemEventType::Build);
  Ref<Hut> hut;
  // A wall needs a free builder even if it takes no time. ConfirmBuild then sends nobody, so the
  // hut stays idle.
  if (building->upgradeTime() != 0 || building->objectID == BID_Wall) {
    hut = RequestHut();
    if (!hut) return OfferBuilder();
  }
  // A price in gems is not taken here. Building and hut go into the confirmation, and the method
  // ends before the spending below.
  if (building->upgradeResource() == RESOURCE_Diamond) {
    QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
        std::make_shared<CConfirmBuild>(building, hut));
    return;
  }
  // ConfirmBuild writes the price down but does not spend it, so this must come first. A building
  // at level 0 is recorded as level 1.
  Purse::spend(price, dealOf(Where::BuyBuilding, *building, building->level() + 1));
  ConfirmBuild(building, hut);
}

// What takes no time needs no builder; it may be complete before one is sent.
void BuildSceneManager::ConfirmBuild(QELBuilding* building, Hut* idleHut) {
  const bool takesTime = building && building->upgradeTime() > 0;
  if (building) {
    // Level and price are read before the building is confirmed, since confirming may change both.
    // The record must show what was paid for.
    const int level = building->level() + 1;
    const Price price = priceOf(*building);
    building->ConfirmBuild();
    building->ConfirmBuildPost();
    Purse::writeDown(price, dealOf(Where::BuyBuilding, *building, level));
    tell(*building, MSG_RESERVED_Enter);
  }
  if (idleHut && takesTime) idleHut->SendWorker(building);
}

// Needs both a selection and the flag for a building created from the UI, so a building selected
// in the ordinary way is left alone. Clearing both makes a second call harmless.
void BuildSceneManager::CancelBuild() {
  if (!mCreateBuildingFromUI || !mSelected) return;
  mSelected->send("CancelBuild");
  mSelected = nullptr;
  mCreateBuildingFromUI = false;
}

// Keeps the given direction, or works one out from the neighbours if it is 0, turns aside if that
// place is taken, and hands the result back through direct for the next call. For a 1 by 1 wall at
// (5,5) with another at (4,5) and nothing at (6,5), direction 0 becomes 2 and the next wall is
// offered at (6,5).
void BuildSceneManager::ContinuousBuild(int objectID, const MapRect& rect, Direct& direct) {
  // By the number of the direction; the first is the place itself.
  const MapPos steps[] = {
      {0, 0}, {-rect.width, 0}, {rect.width, 0}, {0, rect.height}, {0, -rect.height}};
  const auto map = MapManager::instance();
  const auto cell = [&](int way) { return rect.leftTop + steps[way]; };
  // A line runs on if the same kind of object stands behind and no building stands ahead.
  const auto continues = [&](int way, int opposite) {
    const Ref<QELBuilding> before = map->GetBuilding(cell(opposite));
    return before && before->objectID == objectID && !map->GetBuilding(cell(way));
  };
  const auto taken = [&](int way) {
    return map->IsOccupancy({cell(way), rect.width, rect.height});
  };
  int way = static_cast<int>(direct);
  if (way == 0) {
    // The first match wins, so at a corner a line along x is preferred to one along y.
    way = continues(2, 1) ? 2 : continues(1, 2) ? 1 : continues(4, 3) ? 4 : continues(3, 4) ? 3 : 0;
  }
  // A blocked line turns to the other axis and never straight back: if 2 is taken, 4 is tried and
  // then 3. With direction 0 this tests the place itself, and all four sides are candidates. If
  // none is open the direction stays, and Build refuses the place for as long as it is occupied.
  if (taken(way)) {
    const std::vector<int> others = way == 0  ? std::vector{2, 1, 4, 3}
                                    : way > 2 ? std::vector{2, 1}
                                              : std::vector{4, 3};
    const auto open = std::ranges::find_if_not(others, taken);
    if (open != others.end()) way = *open;
  }
  direct = Direct(way);
  const Ref<QELObject> next = SceneManager::OnCreate(objectID, cell(way));
  mLastestBuilding = dynamic_cast<QELBuilding*>(next.get());
}

// Returns the first idle hut. Until one is found, each busy hut with a known remaining time
// replaces the one before in mCheapestHut, however long its work takes. The reset keeps a hut from
// an earlier search from being offered.
Ref<Hut> BuildSceneManager::RequestHut() {
  mCheapestHut = nullptr;
  for (const auto& [uid, object] : mDictHut) {
    auto* hut = dynamic_cast<Hut*>(object.get());
    if (!hut) continue;
    if (hut->isIdle()) return hut;
    const Ref<QELBuilding> work = hut->upgradeBuilding();
    if (work && work->upgradeLeftTime() != noTime) mCheapestHut = hut;
  }
  return nullptr;
}

// Meant to follow a RequestHut that found nobody, which ensures that the remembered hut has work.
// Without such a hut nothing is offered.
void BuildSceneManager::OfferBuilder() {
  if (!mCheapestHut) return;
  const int left = mCheapestHut->upgradeBuilding()->upgradeLeftTime();
  QuvGameManager::instance()->gemPrompUI->FreeUpBuilder(QELUtility::ConvertTimeToGem(left));
}

void BuildSceneManager::Upgrade() { mMulUpgradeList.empty() ? Upgrade_Single() : Upgrade_Vol(); }

void BuildSceneManager::Upgrade_Single() {
  QELBuilding* building = SelectedBuilding();
  if (!building) return;
  if (!HasEnoughResource(priceOf(*building))) return WaitForExchange(GemEventType::Upgrade);
  Ref<Hut> hut;
  // BID_Gift is upgraded without a builder: hut stays empty, and ConfirmUpgradeBulding then sends
  // nobody.
  if (building->objectID != BID_Gift) {
    hut = RequestHut();
    if (!hut) return OfferBuilder();
  }
  if (building->upgradeResource() == RESOURCE_Diamond) {
    QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
        std::make_shared<CConfirmUpgrade>(building, hut));
  } else {
    ConfirmUpgradeBulding(hut, building);
  }
}

// The caller has already checked price and builder. Price and level are read after Upgrade() has
// started the work, so this relies on both staying as they were until the work is complete.
void BuildSceneManager::ConfirmUpgradeBulding(Hut* idleHut, QELBuilding* building) {
  building->Upgrade();
  Purse::pay(priceOf(*building), dealOf(Where::UpgradeBuilding, *building, building->level() + 1));
  if (idleHut) idleHut->SendWorker(building);
  tell(*building, MSG_ChangeState);
  UpdateBuildingOperate();
  if (!dynamic_cast<QELNatural*>(building)) {
    QelTut::QelJoinUnionManager::Instance()->ShowJoinUnion(building->upgradeTime());
  }
}

// The first wall speaks for all: Upgrade_Vol checks the summed cost against this one resource, so
// the list must not mix resources.
Resource BuildSceneManager::MulUpRes() const {
  return mMulUpgradeList.empty() ? RESOURCE_Food : mMulUpgradeList.front()->upgradeResource();
}

int BuildSceneManager::MulUpCost() const {
  int cost = 0;
  for (const Ref<QELBuilding>& wall : mMulUpgradeList) cost += wall->upgradeCost();
  return cost;
}

// All at once, by one builder.
void BuildSceneManager::Upgrade_Vol() {
  const Resource resource = MulUpRes();
  // Kept from before the upgrades, because the list is refreshed before the statistics at the end
  // need the sum.
  mMulUpgradeCost = MulUpCost();
  if (!HasEnoughResource({resource, mMulUpgradeCost}))
    return WaitForExchange(GemEventType::Upgrade);
  const Ref<Hut> hut = RequestHut();
  if (!hut) return OfferBuilder();
  // A copy, so that the loop and the count at the end do not depend on changes to the member list.
  // front() needs at least one wall, which Upgrade() ensures by choosing this path only for a
  // filled list.
  const Buildings walls = mMulUpgradeList;
  const std::string first = enumText(walls.front()->objectID);
  const int level = walls.front()->level() + 1;
  for (const Ref<QELBuilding>& wall : walls) {
    Purse::spend(priceOf(*wall), dealOf(Where::UpgradeBuilding, *wall, wall->level() + 1));
    // Walls together are written down with the level that they have, a single building with its
    // next.
    Purse::log(priceOf(*wall), dealOf(Where::UpgradeBuilding, *wall, wall->level()));
    wall->Upgrade();
    hut->SendWorker(wall);
    tell(*wall, MSG_ChangeState);
  }
  UpdateMulUpgradeList();
  UpdateBuildingOperate();
  // One entry covers the whole group: five walls whose first was at level 3 are reported with
  // their total cost, level 4 and a group size of 5.
  StatisticsLog::instance()->useResource(
      Where::UpgradeBuildingMul, first, resource, mMulUpgradeCost, std::to_string(level), false,
      fmt::format("&{}={}", StatisticsLog::TARGET_GROUP_ID, walls.size()));
}

// Gives back half the price, rounded down, so 101 returns 50. The refund is worked out before the
// building leaves its upgrade, while its cost and level still belong to that work.
void BuildSceneManager::CancelUpgrade() {
  QELBuilding* building = SelectedBuilding();
  if (!building || building->State() != STATE_Upgrade) return;
  Purse::earn({building->upgradeResource(), building->upgradeCost() / 2},
              dealOf(Where::CancelUpgrade, *building, building->level() + 1));
  building->CancelUpgrade();
  UpdateBuildingOperate();
}

void BuildSceneManager::Collect() {
  if (!mSelected) return;
  if (auto* collector = mSelected->get<ResourceCollector>()) {
    collector->Collect();
  } else if (auto* store = mSelected->get<Vault>()) {
    store->Collect();
  } else {
    Log::error("selected one is not a Resource Collector!");
  }
}

void BuildSceneManager::Sell() {
  if (mSelected) mSelected->send("Sell");
}

// Collects the traps that are no longer effective. The list is built anew on each call, so a trap
// leaves it as soon as it works again.
std::vector<Ref<TrapTime>> BuildSceneManager::GetNeedRepairTrap() {
  std::vector<Ref<TrapTime>> broken;
  for (const auto& [uid, object] : mDictTrap) {
    auto* trap = dynamic_cast<TrapTime*>(object.get());
    if (trap && !trap->effective()) broken.emplace_back(trap);
  }
  return broken;
}

// Turns each cost into gems by its own resource and halves only the sum, so two traps worth 5 gems
// each cost 5 together, not 2 and 2.
int BuildSceneManager::RepairAllCost() {
  int gems = 0;
  for (const Ref<TrapTime>& trap : GetNeedRepairTrap()) {
    const int cost = trap->upgradeCost();
    const Resource resource = trap->upgradeResource();
    gems += resource == RESOURCE_Diamond ? cost
            : resource == RESOURCE_Iron  ? QELUtility::ConvertResourceIronToGem(cost)
                                         : QELUtility::ConvertResourceToGem(cost);
  }
  return gems / 2;
}

void BuildSceneManager::Repair() {
  QELBuilding* trap = SelectedBuilding();
  const auto* timed = dynamic_cast<const TrapTime*>(trap);
  if (!trap || (timed && timed->effective())) return;
  // Half the cost, taken before the trap recovers, so that the payment matches what was checked.
  const Price price{trap->upgradeResource(), trap->upgradeCost() / 2};
  if (!HasEnoughResource(price)) return WaitForExchange(GemEventType::Repair);
  mSelected->send("Recover");
  Purse::pay(price, dealOf(Where::Repair, *trap, trap->level()));
}

void BuildSceneManager::RepairAll() {
  // Fixed before the loop, because recovered traps would no longer count towards it.
  const int total = RepairAllCost();
  if (!HasEnoughResource({RESOURCE_Diamond, total})) {
    return WaitForExchange(GemEventType::RepairAll);
  }
  for (const Ref<TrapTime>& trap : GetNeedRepairTrap()) {
    trap->Recover();
    // Each trap is recorded with half its cost in its own resource, while the player pays the
    // total once, in gems, after the loop.
    Purse::log({trap->upgradeResource(), trap->upgradeCost() / 2},
               dealOf(Where::Repair, *trap, trap->level()));
  }
  ChangeResource(RESOURCE_Diamond, -total);
}

void BuildSceneManager::RepairEx() {
  QELBuilding* building = SelectedBuilding();
  if (!building) return;
  building->IsDefenseItemNeedRepair() ? RepairDefenseItem(building) : Repair();
}

// The kind of the selected building decides: if a defence item is configured for it, all defence
// items are repaired, otherwise all traps.
void BuildSceneManager::RepairAllEx() {
  QELBuilding* building = SelectedBuilding();
  if (!building) return;
  const auto item =
      Conf::BuildingConfManager::Instance()->FindItemBombConfByTgtId(building->objectID);
  item ? RepairAllDefenseItems(building) : RepairAll();
}

// Checks that the price can be met but charges nothing itself; the item then goes to its manager.
// A building without an item or its settings is passed over.
void BuildSceneManager::RepairDefenseItem(QELBuilding* building) {
  const auto item = building->EquipItemData();
  const auto conf = item ? item->ItCf() : nullptr;
  if (!conf) return;
  if (!HasEnoughResource({conf->repair_type, conf->repair_cost})) {
    return WaitForExchange(GemEventType::Repair);
  }
  QuvData::DefenseItemManager::Instance()->RepairDefenseItem(item);
}

// The resource comes from the settings for the selected building, the amount from the manager for
// all items together. RepairAllEx comes here only when those settings exist.
void BuildSceneManager::RepairAllDefenseItems(QELBuilding* building) {
  const auto conf =
      Conf::BuildingConfManager::Instance()->FindItemBombConfByTgtId(building->objectID);
  auto* items = QuvData::DefenseItemManager::Instance();
  if (conf && !HasEnoughResource({conf->repair_type, items->RepairAllDefenseItemsCost()})) {
    return WaitForExchange(GemEventType::RepairAll);
  }
  items->RepairAllDefenseItems();
}

// Charges nothing: the price worked out now goes into the confirmation. Too few gems lead to the
// gem shop, as there is no exchange that could supply them.
void BuildSceneManager::FinishNow_Upgrade() {
  QELBuilding* building = SelectedBuilding();
  if (!building) return;
  const int price = QELUtility::ConvertTimeToGem(building->upgradeLeftTime());
  if (mPlayerData->GetGem() < price) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
      std::make_shared<CConfirmUseDiamond_Upgrade>(price, building));
}

// Time may have passed since OfferBuilder showed its price, so the work is checked again and the
// price worked out anew.
void BuildSceneManager::FreeUpBuilder() {
  const Ref<QELBuilding> work = mCheapestHut ? mCheapestHut->upgradeBuilding() : nullptr;
  if (!work || work->State() != STATE_Upgrade) return;
  const int price = QELUtility::ConvertTimeToGem(work->upgradeLeftTime());
  if (mPlayerData->GetGem() < price) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  ChangeResource(RESOURCE_Diamond, -price);
  // Both records are made before CompleteUpgrade, so they carry the level that the building had
  // while its time was bought.
  StatisticsLog::instance()->payDiamond(Paid::FreeUpBuilder, enumText(work->objectID), price,
                                        std::to_string(work->level()));
  Purse::log({RESOURCE_Diamond, price}, dealOf(Where::AccelerateUpgrade, *work, work->level()));
  work->CompleteUpgrade();
}

// Stops at the first hut whose work has this id. If there is none, nothing happens.
void BuildSceneManager::MakeWorkerBackHut(int uid) {
  for (const auto& [hutID, object] : mDictHut) {
    auto* hut = dynamic_cast<Hut*>(object.get());
    if (hut && hut->upgradeBuildingID() == uid) return hut->ReceiveWorker();
  }
}

void BuildSceneManager::UpdateWorkerNum() {
  int idle = 0;
  for (const auto& [uid, object] : mDictHut) {
    const auto* hut = dynamic_cast<const Hut*>(object.get());
    if (hut && hut->isIdle()) ++idle;
  }
  // The total is the number of huts, busy or not: two idle ones among five are passed on as 2 and
  // 5.
  QuvGameManager::instance()->buildUI->UpdateWorkerNum(idle, mDictHut.size());
}
