/*
 * Buttons that act on a selection of walls, which the home scene keeps. The upgrade button asks
 * the scene for the total cost and its resource, shows them, and passes the cost to the gem prompt
 * on a click. The others forward the click to the scene and do nothing when no home scene is
 * active.
 */
#include "base_ui/building_buttons/BOMulUpgrade.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/building_buttons/PriceTag.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/buildings/QELBuilding.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "ui/dialogs/GemPromptBox.h"

DESCRIBE(BOMulUpgrade, BuildingOperate) {
  PARTS(lblUpgradeNum, goldIcon, foodIcon, diamondIcon, ironIcon);
  HANDLERS(OnClick);
}

void BOMulUpgrade::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene) return;
  // Read once in Init; OnClick uses this stored figure and does not ask the scene again.
  mUpgradeCost = scene->MulUpCost();
  // Pairs each resource with its icon, so that showPrice can pick the one that fits the price.
  mEnoughResource = showPrice(*lblUpgradeNum, scene->MulUpRes(), mUpgradeCost,
                              {{RESOURCE_Gold, goldIcon},
                               {RESOURCE_Food, foodIcon},
                               {RESOURCE_Diamond, diamondIcon},
                               {RESOURCE_Iron, ironIcon}});
}

void BOMulUpgrade::OnClick() {
  QuvGameManager::instance()->gemPrompUI->ConfirmMultiUpgrade(mUpgradeCost);
}

DESCRIBE(BOMulRotate, BuildingOperate) { HANDLERS(OnClick); }

void BOMulRotate::OnClick() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->RotateSelectedWalls();
}

DESCRIBE(BOSelectVol, BuildingOperate) { HANDLERS(OnClick); }

// The button's own building is the starting point for the scene's selection.
void BOSelectVol::OnClick() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>())
    scene->SelectVolBuilding(mBuilding);
}

DESCRIBE(BOSelectLvVol, BuildingOperate) { HANDLERS(OnClick); }

void BOSelectLvVol::OnClick() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>())
    scene->SelectSameLevelVolBuilding(mBuilding);
}
