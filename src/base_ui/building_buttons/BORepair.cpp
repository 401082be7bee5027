/*
 * Prices and starts repairs of the selected building or of everything the home scene can repair.
 * Each Init chooses a resource and an amount and passes them to ShowCost, which writes the label
 * and pairs the icons with their resources. The clicks carry no price: they only tell the active
 * BuildSceneManager to repair, and do nothing in another scene.
 */
#include "base_ui/building_buttons/BORepair.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/walls_and_items/DefenseItemManager.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "base_ui/building_buttons/PriceTag.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/buildings/QELBuilding.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(BORepair, BuildingOperate) {
  PARTS(lblRepireNum, goldIcon, foodIcon, gemIcon, ironIcon);
  HANDLERS(OnClick);
}

void BORepair::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  if (building->IsDefenseItemNeedRepair()) {
    const auto item = building->EquipItemData()->ItCf();
    ShowCost(item->repair_type, item->repair_cost);
  } else {
    // What is not a defence item in need of repair costs half its upgrade price, with the fraction
    // dropped: 1501 gives 750.
    ShowCost(building->upgradeResource(), building->upgradeCost() / 2);
  }
}

void BORepair::ShowCost(Resource resource, int cost) {
  mEnoughResource = showPrice(*lblRepireNum, resource, cost,
                              {{RESOURCE_Gold, goldIcon},
                               {RESOURCE_Food, foodIcon},
                               {RESOURCE_Diamond, gemIcon},
                               {RESOURCE_Iron, ironIcon}});
}

void BORepair::OnClick() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->RepairEx();
}

DESCRIBE(BORepairAll, BORepair) { HANDLERS(OnClick); }

// Traps are repaired for gems, defence items for what their table says.
void BORepairAll::Init(QELBuilding* building) {
  // Skips BORepair::Init on purpose, since that would show the price of this one building first.
  BuildingOperate::Init(building);
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene) return;
  // A row for this objectID marks a defence item; its repair_type names the resource, while the
  // amount is the manager's total and not the row's own repair_cost.
  const auto item =
      Conf::BuildingConfManager::Instance()->FindItemBombConfByTgtId(building->objectID);
  if (item) {
    ShowCost(item->repair_type,
             QuvData::DefenseItemManager::Instance()->RepairAllDefenseItemsCost());
  } else {
    ShowCost(RESOURCE_Diamond, scene->RepairAllCost());
  }
}

void BORepairAll::OnClick() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->RepairAllEx();
}
