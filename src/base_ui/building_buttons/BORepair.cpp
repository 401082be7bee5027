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


DESCRIBE(BORepair, BuildingOperate) {
  PARTS(lblRepireNum, goldIcon, foodIcon, gemIcon, ironIcon);
  HANDLERS(OnClick);
}

void BORepair::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  Resource resource = building->upgradeResource();
  mRepairCost = building->upgradeCost() / 2;
  if (building->IsDefenseItemNeedRepair()) {
    const auto item = building->EquipItemData()->ItCf();
    resource = item->repair_type;
    mRepairCost = item->repair_cost;
  }
  mEnoughResource = showPrice(*lblRepireNum, resource, mRepairCost,
                              {{RESOURCE_Gold, goldIcon},
                               {RESOURCE_Food, foodIcon},
                               {RESOURCE_Diamond, gemIcon},
                               {RESOURCE_Iron, ironIcon}});
}

void BORepair::OnClick() {
  if (const auto scene = sceneAs<BuildSceneManager>()) scene->RepairEx();
}

DESCRIBE(BORepairAll, BuildingOperate) {
  PARTS(lblRepireNum);
  HANDLERS(OnClick);
}

void BORepairAll::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  const auto scene = sceneAs<BuildSceneManager>();
  if (!scene) return;
  const bool items =
      bool(Conf::BuildingConfManager::Instance()->FindItemBombConfByTgtId(building->objectID));
  mRepairCost = items ? QuvData::DefenseItemManager::Instance()->RepairAllDefenseItemsCost()
                      : scene->RepairAllCost();
  mEnoughResource =
      showPrice(*lblRepireNum, RESOURCE_Diamond, mRepairCost, {{RESOURCE_Diamond, nullptr}});
}

void BORepairAll::OnClick() {
  if (const auto scene = sceneAs<BuildSceneManager>()) scene->RepairAllEx();
}
