// The preview of the next level, and what can stand in its way.
#include "base/scene/HomeBase.h"
#include "base_ui/building_buttons/BOUpgrade.h"
#include "base_ui/building_info/BuildingInfoUI.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/units/ArmoyTalentConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/bag/UIItemRef.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetManager.h"
#include "pets/towers_and_posts/PetTowerData.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "shop/window/ShopItemCard.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::BuildingConfManager;
using Conf::LangMappingKeys;

// Fills the parts common to all buildings and leaves the rest to InitByKind. The building must be
// below its highest level, since the row for the next one is read: at level 4 the title, the icon
// and the second value are those of level 5. The two flags come from the caller and are kept for
// the checks made when the button is pressed.
void BuildingInfoUI::InitUpgradeUI(QELBuilding* building, bool enoughResource,
                                   bool enoughTownCenterLevel, BOUpgrade* caller) {
  ClearOpening();
  Open(true);
  mUpgradeRune = false;  // another window may have closed the view of a rune
  if (uiReqRuneAcc) uiReqRuneAcc->node().active(false);
  m_LeftEffectRoot->active(false);
  const int level = building->level();
  m_Title->text(text::format(LangMappingKeys::IBI_UPGRADETITLE(),
                             {LangMappingKeys::GetString(building->name()), level + 1}));
  const auto data = GetUpgradeData<Conf::BuildingUpgradeConf>(building->objectID, level);
  CreateUpgradeAttriBar(cHPSpriteName, LangMappingKeys::IBI_HP(), data.current->hitPoints,
                        data.next->hitPoints, data.max->hitPoints);
  mBuildingIconView = CreateBuildingIcon(building->objectID, level + 1, m_BuildingIconRoot);
  m_Intro->node().active(true);
  m_Intro->text(building->Intro());
  InitLargeBackground();
  m_ExTitle->node().active(false);
  m_UpgradeRoot->active(true);
  m_UpgradeRootAdv->active(true);
  // The building and the flags must be set before ShowPrice, which reads them from the members.
  mBuilding = building;
  mUpgradeManager = caller;
  mEnoughResource = enoughResource;
  mEnoughTownCenterLevel = enoughTownCenterLevel;
  ShowPrice(*data.current);
  // Hidden for every kind; InitTownCenter shows it again.
  m_UpgradeHeroInfo->node().parent()->active(false);
  // Has to come last, because the steps for a kind may replace or hide the description and the
  // hero line set above.
  InitByKind(InfoMode::Upgrade);
}

// Expects the row of the present level, which holds the time and cost of leaving it.
void BuildingInfoUI::ShowPrice(const Conf::BuildingUpgradeConf& step) {
  m_UpgradeTime->text(QELUtility::ConvertToString(step.buildTimeDay, step.buildTimeHour,
                                                  step.buildTimeMinute, step.buildTimeSecond));
  const Resource resource = mBuilding->upgradeResource();
  m_UpgradeResourceCount->text(std::to_string(step.buildCost));
  m_UpgradeResourceCount->color = mEnoughResource ? ShopItemCard::sNormalResourceColor
                                                  : ShopItemCard::sUnavailableResourceColor;
  m_UpgradeResourceIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resource));
  m_UpgradeResourceIcon->naturalSize();
  // Mirrors the refusals in BuildingUpgrade. Too little gold colours the price but leaves the
  // button green, while too few war points turn it red, as does a town centre that is too low.
  const bool possible =
      mEnoughTownCenterLevel && (resource != RESOURCE_WarPoints || mEnoughResource);
  m_UpgradeBtnBackground->picture(possible ? "BtnGreen" : "BtnRed");
}

// The order is this level, the next, the highest: at level 3 of 10 the rows are those of 3, 4 and
// 10.
std::array<std::shared_ptr<Conf::BuildingUpgradeConf>, 3> BuildingInfoUI::GetUpgradeData(
    int id, int level) {
  auto* table = BuildingConfManager::Instance();
  const auto kind = QELObjectID(id);
  return {table->GetUpgradeData(kind, level), table->GetUpgradeData(kind, level + 1),
          table->GetUpgradeData(kind, table->GetMaxLevel(kind))};
}

// Names the town centre level that the building needs for the step up from its present level.
static std::string levelTip(const QELBuilding& building) {
  const int level =
      BuildingConfManager::Instance()->GetBuildingTownLevel(building.objectID, building.level());
  return text::format(LangMappingKeys::IST_LEVELLIMIT(), {level});
}

// A town centre that grows faster than its defences brings opponents that are too strong.
static bool weaklyDefended(int townLevel) {
  // One limit for each town level from 1 to 9, with level 1 at index 0. Reaching the limit exactly
  // still counts as weak: at town level 3, 714 points bring the warning and 715 do not. Levels
  // outside the range give no warning.
  static constexpr std::array<int, 9> enough = {49, 249, 714, 1591, 3364, 6001, 9949, 15156, 23304};
  if (townLevel < 1 || townLevel > static_cast<int>(enough.size())) return false;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  return Conf::ArmoyTalentConfManager::Instance()->CulculateDefenceBuildingPoint(scene) <=
         enough[townLevel - 1];
}

// Goes through what can stop the upgrade before anything is sent: required pets, the player's
// level, then the question about weak defences. The limits of town centre and war points follow in
// BuildingUpgrade, which every path that gets through ends in.
void BuildingInfoUI::OnUpgradeClick() {
  if (CheckPetRequried()) return;
  // The limit on the player's level applies only where the settings contain this key.
  if (Conf::GameSettingsConfManager::Instance()->HasRuntimeConf(
          Conf::GameSettingsConfManager::cKeyHasTownLevelLimit)) {
    const int needed = Conf::TownLimitedConfManager::Instance()->GetRequiredPlayerLevel(
        mBuilding->objectID, mBuilding->level());
    if (player().GetLevel() < needed) {
      return showRedTip(text::format(LangMappingKeys::IST_PLAYER_LEVEL_LACK(), {needed}));
    }
  }
  // The defence points are worked out for a town centre alone; other buildings go straight on.
  if (mBuilding->objectID != BID_TownCenter || !weaklyDefended(mBuilding->level())) {
    return BuildingUpgrade(true);
  }
  askPlayer({this, &BuildingInfoUI::BuildingUpgrade},
            LangMappingKeys::GetString("WM_CenterTowerLevelUp"));
}

// True means that the upgrade is blocked and the player has been told why. Buildings without pet
// tower data pass.
bool BuildingInfoUI::CheckPetRequried() {
  const auto data = std::dynamic_pointer_cast<QelPet::PetTowerData>(mBuilding->BuildingData());
  auto* pets = QelPet::PetManager::Instance();
  if (!data || !pets->HasPetRequired(mBuilding->objectID, data->level)) return false;
  // If the town centre is too low as well, both reasons appear in one tip, because OnUpgradeClick
  // stops here and would not reach the second check.
  showTip((mEnoughTownCenterLevel ? "" : levelTip(*mBuilding)) + "\n" +
          pets->PetRequiredDesc(mBuilding->objectID, data->level));
  return true;
}

void BuildingInfoUI::BuildingUpgrade(bool ret) {
  // The answer to the question arrives later, so besides a refusal the panel may have lost its
  // building by now.
  if (!ret || !mBuilding) return;
  if (!mEnoughTownCenterLevel) {
    std::string tip = levelTip(*mBuilding);
    if (dynamic_cast<QelPet::QelPetTower*>(mBuilding.get())) {
      tip +=
          QelPet::PetManager::Instance()->PetRequiredDesc(mBuilding->objectID, mBuilding->level());
    }
    return showRedTip(tip);
  }
  // Other resources may be short at this point and still pass; war points are refused at once.
  if (mBuilding->upgradeResource() == RESOURCE_WarPoints && !mEnoughResource) {
    return showRedTip(LangMappingKeys::IST_WARPOINTS_LACK());
  }
  // Without this, a second press while the window is closing would start the upgrade again.
  if (UIState() == State::Opening || UIState() == State::Closing) return;
  if (!mUpgradeRune) {
    // An ordinary upgrade goes back to the object that opened the preview. For a rune the request
    // is made here, and the window stays open if it could not be sent.
    mUpgradeManager->OnUpgrade();
  } else if (SendUpWallRuneEvent()) {
    return;
  }
  OnCloseClick();
}
