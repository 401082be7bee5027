/*
 * Buttons that act on several buildings at once: upgrade them, turn the selected walls, or widen
 * the selection from one building. Each asks for the build scene when it is needed and does
 * nothing in another scene, except that the upgrade click goes straight to the gem prompt with the
 * cost found in Init.
 */
#include "base_ui/BOMulUpgrade.h"

#include "base/BuildSceneManager.h"
#include "base/HomeBase.h"
#include "base_ui/PriceTag.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELBuilding.h"
#include "game/QuvGameManager.h"
#include "ui/GemPromptBox.h"

using home::sceneAs;

DESCRIBE(BOMulUpgrade, BuildingOperate) {
  PARTS(lblUpgradeNum, goldIcon, foodIcon, diamondIcon, ironIcon);
  HANDLERS(OnClick);
}

void BOMulUpgrade::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  const auto scene = sceneAs<BuildSceneManager>();
  if (!scene) return;
  // The cost is taken once, here, and OnClick later confirms this same amount. A changed selection
  // therefore needs a new Init.
  mUpgradeCost = scene->MulUpCost();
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
  // Works on the scene's selection, not on mBuilding.
  if (const auto scene = sceneAs<BuildSceneManager>()) scene->RotateSelectedWalls();
}

DESCRIBE(BOSelectVol, BuildingOperate) { HANDLERS(OnClick); }

void BOSelectVol::OnClick() {
  // Here mBuilding is the starting point from which the scene selects.
  if (const auto scene = sceneAs<BuildSceneManager>()) scene->SelectVolBuilding(mBuilding);
}

DESCRIBE(BOSelectLvVol, BuildingOperate) { HANDLERS(OnClick); }

void BOSelectLvVol::OnClick() {
  if (const auto scene = sceneAs<BuildSceneManager>()) scene->SelectSameLevelVolBuilding(mBuilding);
}
