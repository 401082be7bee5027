// The rune of a wall: what it gives now, or the next level and its price.
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/walls_and_items/Wall.h"
#include "base/walls_and_items/WallRuneData.h"
#include "base/walls_and_items/WallRuneManager.h"
#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "base_ui/building_info/BuildingInfoUI.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/WallRuneConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/WallAnim.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/Item.h"
#include "l10n/LangMappingKeys.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/ShopUI.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using QuvData::WallRuneData;
using QuvData::WallRuneManager;

// Adds the rune to a window that already has its rows and icon: it extends the hit point row if
// there is one and appends a row for the protection. A building that is not a wall is left alone,
// and a wall without a rune gets no extra rows unless mUpgradeRune asks for a preview.
void BuildingInfoUI::InitWallRune() {
  // Forgets the step of the wall shown before, since UpConf would otherwise return it for a wall
  // without a rune.
  mUpCfg = nullptr;
  auto* wall = dynamic_cast<Wall*>(mBuilding.get());
  if (!wall) return;
  // Hidden first in both modes; in a preview ShowRuneItem switches it on again.
  if (uiReqRuneAcc) uiReqRuneAcc->node().active(false);
  // This is the wall inside the icon, not the one in the base, so it can be given another rune
  // without changing the real wall.
  Wall* shown = mBuildingIconView ? mBuildingIconView->get<Wall>() : nullptr;
  if (mUpgradeRune) {
    PreviewRune(*wall, shown);
  } else if (const auto& rune = wall->RuneData()) {
    const auto conf = rune->RuneConf();
    m_Title->text(fmt::format("{} ({} {}){} {}", LangMappingKeys::GetString(wall->name()),
                              textOf("IBI_LEVEL"), wall->level(), textOf("RT_WallRune"),
                              rune->rune_level));
    if (shown) shown->RuneData(rune);
    if (const auto row = GetAttriBarByIcon(cHPSpriteName)) {
      AddInfoToOldUi(row, fmt::format("[00FF00]    ( + {} )[-]", conf->hitPoints));
    }
    CreateAttriBar(cAntiInjurySpriteName, textOf("RT_AntiInjury"), conf->antiInjury,
                   WallRuneManager::Instance()->MaxRuneConf()->antiInjury);
  }
  auto* look = mBuildingIconView ? mBuildingIconView->firstBelow<WallAnim>(true) : nullptr;
  // Comes last, after the wall in the icon has been given its rune in either branch.
  if (look) look->ShowWallRune();
}

// Needs a level above the present one. A wall without a rune counts as level 0, so its preview is
// for level 1, with the first configuration as the base for comparison.
void BuildingInfoUI::PreviewRune(Wall& wall, Wall* shown) {
  const auto runes = WallRuneManager::Instance();
  const auto& rune = wall.RuneData();
  const int level = rune ? rune->rune_level : 0;
  const auto now = rune && rune->RuneConf() ? rune->RuneConf() : runes->FirstRuneConf();
  // A separate object, made just for the lookup and the icon; the rune of the wall keeps its level
  // until an upgrade is really done.
  const auto higher = std::make_shared<WallRuneData>();
  higher->rune_level = level + 1;
  if (shown) shown->RuneData(higher);
  const auto next = higher->RuneConf();
  m_Title->text(text::format(textOf("IBI_UPGRADETITLE"), {textOf("RT_WallRune"), level + 1}));
  if (const auto row = GetAttriBarByIcon(cHPSpriteName)) {
    // Shows the present value and the gain, not the sum: 100 now and 150 next reads "( 100 + 50
    // )".
    AddInfoToOldUi(row, fmt::format("[00FF00]  ( {} + {} )[-]", now->hitPoints,
                                    next->hitPoints - now->hitPoints));
  }
  // The cost of a step is kept with the level it starts from, so price and item are read from now
  // and not from next. UpConf makes the same choice when the request is sent.
  ShowRunePrice(wall, *now);
  ShowRuneItem(wall, *now);
  CreateUpgradeAttriBar(cAntiInjurySpriteName, textOf("RT_AntiInjury"), now->antiInjury,
                        next->antiInjury, runes->MaxRuneConf()->antiInjury);
}

// Besides drawing the price it sets the two flags that BuildingUpgrade tests later, so it must run
// before the button can be used. It may run again at any time to bring both up to date.
void BuildingInfoUI::ShowRunePrice(const Wall& wall, const Conf::WallRuneConf& step) {
  const auto scene = QELCamera::ActiveScene();
  const Ref<TownCenter> town = scene ? scene->townCenter() : nullptr;
  const int needed =
      Conf::BuildingConfManager::Instance()->GetBuildingTownLevel(wall.objectID, wall.level());
  // The limit depends on the level of the wall itself, not on that of its rune. Without a town
  // centre in the scene it counts as not reached.
  mEnoughTownCenterLevel = town && town->level() >= needed;
  mEnoughResource =
      QELUtility::CheckEnoughResource(step.upgradeBuildResource, step.upgradeBuildCost);
  m_UpgradeRoot->active(true);
  m_UpgradeRootAdv->active(true);
  m_UpgradeTime->text(QELUtility::ConvertToString(0, 0, 0, 0));
  m_UpgradeResourceCount->text(std::to_string(step.upgradeBuildCost));
  m_UpgradeResourceCount->color = mEnoughResource ? ShopItemCard::sNormalResourceColor
                                                  : ShopItemCard::sUnavailableResourceColor;
  // Missing resources colour the price but leave the button green, because SendUpWallRuneEvent
  // gives the player a chance to fill the gap.
  m_UpgradeBtnBackground->picture(mEnoughTownCenterLevel ? "BtnGreen" : "BtnRed");
  m_UpgradeResourceIcon->picture(
      QuvUIUtility::ConvertResourceType2Constant(step.upgradeBuildResource));
  m_UpgradeResourceIcon->naturalSize();
}

void BuildingInfoUI::ShowRuneItem(const Wall& wall, const Conf::WallRuneConf& step) {
  if (!uiReqRuneAcc) return;
  uiReqRuneAcc->node().active(true);
  auto item = WallRuneManager::Instance()->GetRequiredWallRuneAcc(wall.RuneData().get());
  // With no such item in the bag, a sample stands in so that the slot can still show what is
  // needed. Its stack equals the required number.
  if (!item) {
    item = std::make_shared<Inv::WallRuneAcc>();
    item->item_code = step.upgrade_item_required;
    item->stack = step.upgrade_item_required_num;
    item->IsSample(true);
  }
  uiReqRuneAcc->itRef = item;
  uiReqRuneAcc->SetShowQuantity(true);
  // Passes on what would be left over: 5 in the stack with 3 required gives 2, and a sample gives
  // 0.
  uiReqRuneAcc->refresh(item->stack - step.upgrade_item_required_num);
}

// Prefers the configuration of the wall's present rune and falls back on the first one, as
// PreviewRune does, so the price paid is the price shown.
std::shared_ptr<Conf::WallRuneConf> BuildingInfoUI::UpConf() {
  const auto* wall = dynamic_cast<Wall*>(mBuilding.get());
  if (wall && wall->RuneData()) mUpCfg = wall->RuneData()->RuneConf();
  if (!mUpCfg) mUpCfg = WallRuneManager::Instance()->FirstRuneConf();
  return mUpCfg;
}

// True means that nothing was sent and the window has to stay open; false means that the request
// is on its way and BuildingUpgrade may close the window.
bool BuildingInfoUI::SendUpWallRuneEvent() {
  auto* wall = dynamic_cast<Wall*>(mBuilding.get());
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!wall || !scene) return true;
  const auto item = WallRuneManager::Instance()->GetRequiredWallRuneAcc(wall->RuneData().get());
  const auto step = UpConf();
  // The item is checked before the resources, so that the player is not asked to top up for a step
  // that would fail for want of the item.
  if (!item || item->stack < step->upgrade_item_required_num) {
    CustomDialogUI::sInstance()->Choose({this, &BuildingInfoUI::OnConfirmBuyRune},
                                        textOf("DC_Message"), textOf("WM_No_WallRune"),
                                        {textOf("DC_YES"), textOf("DC_NO")}, false);
    return true;
  }
  if (!scene->HasEnoughResourceEx({step->upgradeBuildResource, step->upgradeBuildCost},
                                  {this, &BuildingInfoUI::OnCheckResReceived}, {})) {
    return true;
  }
  // The answer goes to the wall and not to this window, which closes as soon as false is returned.
  WallRuneManager::Instance()->UpgradeWallRune({wall, &Wall::OnUpgradeRuneReceived}, wall->uID,
                                               item->item_guid);
  return false;
}

// Gems have bought what was missing: the price is no longer red.
void BuildingInfoUI::OnCheckResReceived(const Value& /*arg*/) {
  const auto* wall = dynamic_cast<const Wall*>(mBuilding.get());
  if (wall && mUpgradeRune) ShowRunePrice(*wall, *UpConf());
}

void BuildingInfoUI::OnConfirmBuyRune(int button) {
  const Ref<Node> window = QuvGameManager::instance()->ShopUI;
  ShopUI* shop = window ? window->get<ShopUI>() : nullptr;
  // 0 is the first of the two answers, the yes. If the shop is missing, this panel stays open.
  if (button != 0 || !shop) return;
  // The local name hides the function of the same name, hence the leading colons.
  const PlayerData& player = ::player();
  shop->Init(player.GetGem(), player.GetGold(), player.GetFood(), player.GetIron());
  shop->OpenWallRuneShop();
  OnCloseClickV2();
}

void BuildingInfoUI::OnCloseClickV2() {
  // Cleared so that a late OnCheckResReceived does nothing and the next press in BuildingUpgrade
  // takes the ordinary path.
  mUpgradeRune = false;
  if (uiReqRuneAcc) uiReqRuneAcc->node().active(false);
  Close(true);
  ClearOpening();
}
