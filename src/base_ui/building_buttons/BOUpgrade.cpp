/*
 * Turns clicks on the selected building into its panels or into calls on the home scene, which
 * carries out the upgrade, the early finish, the removal or the sale. An upgrade takes two steps:
 * OnClick weighs price and town level and opens the info panel, and OnUpgrade starts the work
 * after the player confirms. Selling a building likewise waits for an answer, which OnConfirm
 * receives. The scene calls are made only while a BuildSceneManager is active.
 */
#include "base_ui/building_buttons/BOUpgrade.h"

#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/building_buttons/PriceTag.h"
#include "base_ui/building_info/BuildingInfoUI.h"
#include "config/buildings/BuildingConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/dialogs/GemPromptBox.h"

using Conf::LangMappingKeys;

DESCRIBE(BOInfo, BuildingOperate) { HANDLERS(OnClick); }

void BOInfo::OnClick() {
  if (mBuilding) QuvGameManager::instance()->buildingInfoUI->Init(mBuilding);
}

DESCRIBE(BOUpgrade, BuildingOperate) {
  PARTS(lblUpgradeNum, goldIcon, foodIcon, gemIcon, warPointsIcon, ironIcon, arenaIcon);
  HANDLERS(OnClick, OnUpgrade);
}

void BOUpgrade::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  Compare();
}

// Runs at Init and again at each click, because the player's resources and the town centre can
// change while the button is on screen.
void BOUpgrade::Compare() {
  const Ref<QELBuilding> building = mBuilding;
  mEnoughResource = showPrice(*lblUpgradeNum, building->upgradeResource(), building->upgradeCost(),
                              {{RESOURCE_Gold, goldIcon},
                               {RESOURCE_Food, foodIcon},
                               {RESOURCE_Diamond, gemIcon},
                               {RESOURCE_WarPoints, warPointsIcon},
                               {RESOURCE_Iron, ironIcon},
                               {RESOURCE_Arena_Coin, arenaIcon}});
  const Ref<TownCenter> town = QELCamera::ActiveScene()->townCenter();
  const int needed = Conf::BuildingConfManager::Instance()->GetBuildingTownLevel(building->objectID,
                                                                                 building->level());
  // No town centre counts as too low. With needed at 5, a town centre of level 4 gives false and
  // one of level 5 gives true.
  mEnoughTownCenterLevel = town && town->level() >= needed;
}

void BOUpgrade::OnClick() {
  Compare();
  // Both results go to the panel, which also gets this button so that the confirmation can come
  // back to OnUpgrade.
  QuvGameManager::instance()->buildingInfoUI->InitUpgradeUI(mBuilding, mEnoughResource,
                                                            mEnoughTownCenterLevel, this);
}

void BOUpgrade::OnUpgrade() {
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  // Goes by the town level found in the last Compare; mEnoughResource does not hold the call back.
  if (scene && mEnoughTownCenterLevel) scene->Upgrade();
}

DESCRIBE(BOCancel, BuildingOperate) { HANDLERS(OnClick); }

void BOCancel::OnClick() {
  QuvGameManager::instance()->gemPrompUI->CancelUpgrade(mBuilding->level());
}

DESCRIBE(BOFinishNow, BuildingOperate) {
  PARTS(lblGemNum);
  HANDLERS(OnClick);
}

void BOFinishNow::OnClick() {
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->FinishNow_Upgrade();
}

void BOFinishNow::onFrame() {
  // Without a building the time counts as 0, and below 1 the label keeps its last number instead
  // of showing a price for no time.
  const int left = mBuilding ? mBuilding->upgradeLeftTime() : 0;
  if (left >= 1) lblGemNum->text(std::to_string(QELUtility::ConvertTimeToGem(left)));
}

DESCRIBE(BORemove, BuildingOperate) {
  PARTS(lblRemoveNum, goldIcon, foodIcon);
  HANDLERS(OnClick);
}

void BORemove::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  lblRemoveNum->text(std::to_string(building->upgradeCost()));
  // There are just two icons here, so a resource other than gold shows the food icon.
  const bool gold = building->upgradeResource() == RESOURCE_Gold;
  goldIcon->active(gold);
  foodIcon->active(!gold);
}

void BORemove::OnClick() {
  // Removing runs through the same scene call as upgrading, which fits the label: its price is the
  // upgrade cost.
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->Upgrade();
}

DESCRIBE(BOSell, BuildingOperate) { HANDLERS(OnClick); }

// A resource without a case gives an empty word, so the question in BOSell is still put together,
// only without a name for the currency.
static std::string wordFor(Resource resource) {
  switch (resource) {
    case RESOURCE_Gold:
      return LangMappingKeys::RT_GOLD();
    case RESOURCE_Food:
      return LangMappingKeys::RT_FOOD();
    case RESOURCE_Diamond:
      return LangMappingKeys::RT_DIAMOND();
    case RESOURCE_Iron:
      return LangMappingKeys::RT_IRON();
    default:
      return "";
  }
}

void BOSell::OnClick() {
  // A defence item on the building goes first and is sold without a question. The building itself
  // is offered for sale only when it carries none.
  if (mBuilding->EquipItemData()) return mBuilding->SellDefenseItem();
  const std::string question =
      text::format(LangMappingKeys::MSG_SUREFORSELL(),
                   {LangMappingKeys::GetString(mBuilding->name()), mBuilding->sellPrice(),
                    wordFor(mBuilding->upgradeResource())});
  askPlayer({this, &BOSell::OnConfirm}, question, LangMappingKeys::MSG_SUREFORSELLTITLE());
}

void BOSell::OnConfirm(bool ret) {
  // The answer arrives after the click, so the scene is looked up now and not kept from then.
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (ret && scene) scene->Sell();
}
