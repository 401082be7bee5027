/*
 * Counts the shown resources towards the amounts in the player's data and flies the buttons of the
 * selected building in and out. Each frame picks up the change flags of PlayerData, starts a Count
 * for a changed resource and at intervals lets Step move its label and bar. A selection first goes
 * through OnUnSelect, which sends the visible buttons out and counts them. OnOperateFlyEnd counts
 * them down, and at zero CheckReadyFlyin brings in the buttons listed in mOperateUIList. That list
 * and the count of departing buttons belong together, so code that changes one must keep the other
 * in step.
 */
#include "ui/hud/CommomUI.h"

#include "base/buildings/LuaGiftBuilding.h"
#include "base/nature/QELDecoration.h"
#include "base/nature/QELNatural.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/building_buttons/BOAccItem.h"
#include "base_ui/building_buttons/BuildingOperate.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DecorationNaturalConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/effects_and_sound/CardFadeEffect.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "shop/window/ShopUI.h"
#include "ui/above_objects/UpdateObjectNameLabel.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(CommomUI, Component) {
  PARTS(GoldNumTxt, GoldMaxNumTxt, GoldBar, GoldAnim, FoodNumTxt, FoodMaxNumTxt, FoodBar, FoodAnim,
        IronNumTxt, IronMaxNumTxt, IronBar, IronAnim, IronGameObject, m_OperateGrid,
        m_SelectionName, m_BOAnimationCurve, m_BOAlphaAnimationCurve, m_BOLowPosition,
        m_BOHighPosition, m_BOFlyDeltaValue, m_WaitingTimeInterval, boAccBg, pfbAccItem,
        cldGoldRoot);
  HANDLERS(OnUnSelect, OnSelectionNameFadeEnd, OnAccItemClick, OnPurchasedClick);
}

void CommomUI::onStart() {
  const PlayerManager* const player = PlayerManager::instance();
  // Without a player or a grid the component switches itself off, and ptrPlayerData stays null.
  if (!player || !m_OperateGrid) return enabled(false);
  ptrPlayerData = player->Player;
  for (const Node* child : m_OperateGrid->node().children()) {
    // The place of a button in mOperates is also its bit in the int form of OnSelect, so the order
    // of the grid's children matters. A child without a BuildingOperate takes no place.
    if (auto* const operate = child->get<BuildingOperate>()) mOperates.push_back(operate);
  }
  m_SelectionNameAnimation = m_SelectionName->get<CardFadeEffect>();
  for (const Ref<Slider>& bar : {GoldBar, FoodBar, IronBar}) bar->value(0);
  SetupInReviewUI();
}

// A resource whose amount has changed begins to count from what its label shows.
static void begin(CommomUI::Count& count, bool& changed, int amount, const Label& shown,
                  ClipPlayer* pulse) {
  // Reading the flag clears it, so one change starts one count. If a count is still running, its
  // old step is kept, and Step replaces it only when the new distance is at least ten such steps.
  if (!std::exchange(changed, false)) return;
  int from = 0;
  text::parse(shown.text(), from);
  count.target = amount;
  count.cur = from;
  count.update = true;
  if (pulse && !pulse->playing()) pulse->play();
}

static void fillBar(Slider& bar, float amount, int capacity) {
  // With a capacity of 0 the bar stays as it is, which also avoids a division by zero.
  if (capacity > 0) bar.value(amount / float(capacity));
}

static void showCapacity(bool& changed, int capacity, int amount, Label& label, Slider& bar) {
  if (!std::exchange(changed, false)) return;
  label.text(std::to_string(capacity));
  fillBar(bar, float(amount), capacity);
}

// Tells a building that was held and has since gone from no building at all. A selection without a
// building is allowed and must not be dropped.
static bool isGone(const Ref<QELBuilding>& building) { return building.life() && !building; }

// Buttons that were on their way out do not wait here for the next scene.
void CommomUI::onDisable() {
  if (!mOperateUIList.empty()) return;
  for (const Ref<BuildingOperate>& operate : mOperates)
    if (operate) operate->node().active(false);
  // CheckReadyFlyin waits while this is above zero, so it must not keep counting buttons that were
  // just switched off.
  mWaitingOperateUIFlyoutCount = 0;
  if (m_SelectionName) m_SelectionName->node().active(false);
}

void CommomUI::onFrame() {
  if (!ptrPlayerData) return;
  if (isGone(mSelectedBuilding)) {  // and with it what can be done with it
    OnUnSelect();
    // Clearing it makes this happen once; otherwise each frame would unselect again.
    mSelectedBuilding = nullptr;
  }
  PlayerData& player = *ptrPlayerData;
  begin(mGold, player.NeedUpdateGoldUI, player.GetGold(), *GoldNumTxt, GoldAnim);
  begin(mFood, player.NeedUpdateFoodUI, player.GetFood(), *FoodNumTxt, FoodAnim);
  begin(mIron, player.NeedUpdateIronUI, player.GetIron(), *IronNumTxt, IronAnim);
  showCapacity(player.NeedUpdateGoldMaxUI, player.GetGoldMax(), player.GetGold(), *GoldMaxNumTxt,
               *GoldBar);
  showCapacity(player.NeedUpdateFoodMaxUI, player.GetFoodMax(), player.GetFood(), *FoodMaxNumTxt,
               *FoodBar);
  // This must come before showCapacity, which clears the flag. As fillBar ignores a capacity below
  // 1, the bar is set here: empty without iron, full with some.
  if (player.NeedUpdateIronMaxUI && player.GetIronMax() < 1) {
    IronBar->value(player.GetIron() < 1 ? 0 : 1);
  }
  showCapacity(player.NeedUpdateIronMaxUI, player.GetIronMax(), player.GetIron(), *IronMaxNumTxt,
               *IronBar);

  deltaTime += Clock::frameTime();
  // The rest is dropped rather than carried over, so a frame makes at most one step. At 60 frames
  // per second every second frame steps, and ten steps take about a third of a second.
  if (deltaTime <= UpdateTime) return;
  deltaTime = 0;
  // Step returns true once for each count, since it resets the count at the end.
  if (Step(mGold, *GoldNumTxt, *GoldBar, player.GetGoldMax())) player.ClearOldGold();
  if (Step(mFood, *FoodNumTxt, *FoodBar, player.GetFoodMax())) player.ClearOldFood();
  if (Step(mIron, *IronNumTxt, *IronBar, player.GetIronMax())) player.ClearOldIron();
}

// Ten equal steps; small differences are taken at once. True at the end.
bool CommomUI::Step(Count& count, Label& label, Slider& bar, int capacity) {
  if (!count.update) return false;
  const double left = count.target - count.cur;
  // A fresh count has step 0, so the first call sets it. From 1000 to 1500 the step is 50; after
  // one step 450 are left, less than 10 * 50, so the step stays. A target raised on the way makes
  // it larger.
  if (std::abs(count.step * StepMax) <= std::abs(left)) {
    // For a distance under 10 the step of 100 is bound to pass the target. From 20 to 27 it gives
    // 120, the count has ended, and the label shows 27.
    count.step = std::abs(left) < StepMax ? (left < 0 ? -100 : 100) : left / StepMax;
  }
  count.cur += count.step;
  const bool ended = count.step > 0 ? count.target <= count.cur : count.target > count.cur;
  // A falling count needs this test: from 1500 to 1000 the tenth step lands on 1000, where the
  // target is no longer above the current value.
  const bool exact = count.target == count.cur;
  const int shown = static_cast<int>(ended || exact ? count.target : count.cur);
  label.text(std::to_string(shown));
  fillBar(bar, float(shown), capacity);
  if (ended || exact) count = {};
  return ended || exact;
}

void CommomUI::OnSelect(const OperateList& opCodes, QELBuilding* building) {
  // Without a list the present selection stays; an empty list clears it.
  if (!opCodes) return;
  Select(building, [&](int i) {
    return std::find(opCodes->begin(), opCodes->end(), mOperates[i]->eType) != opCodes->end();
  });
}

void CommomUI::OnSelect(int operateList, QELBuilding* building) {
  // An operateList of 5 has bits 0 and 2 set and offers the first and third buttons. The remainder
  // keeps the shift below 32, so button 32 shares bit 0.
  Select(building, [&](int i) { return (unsigned(operateList) >> (i % 32) & 1) != 0; });
}

void CommomUI::Select(QELBuilding* building, const std::function<bool(int)>& offered) {
  if (SnsGlobal::instance()->isEditMode || mOperates.empty()) return;
  // This empties the list and sends the old buttons out, so it must come before the new places are
  // added.
  OnUnSelect();
  mSelectedBuilding = building;
  for (int i = 0; i < static_cast<int>(mOperates.size()); ++i) {
    if (offered(i)) mOperateUIList.push_back(i);
  }
  if (building) NotifySelectCommon();
  // If no button was visible, the new ones start now; otherwise the last call of OnOperateFlyEnd
  // starts them.
  CheckReadyFlyin();
}

void CommomUI::OnUnSelect() {
  // Before onStart there are no buttons and m_SelectionNameAnimation is not set, so this has to
  // return first.
  if (SnsGlobal::instance()->isEditMode || mOperates.empty()) return;
  // Buttons still flying out from an earlier call are active and are counted again below, so
  // counting restarts at zero.
  mWaitingOperateUIFlyoutCount = 0;
  mOperateUIList.clear();
  float wait = 0;
  for (const Ref<BuildingOperate>& operate : mOperates) {
    if (!operate->node().active()) continue;
    operate->Play(wait, 0);
    wait += m_WaitingTimeInterval;
    ++mWaitingOperateUIFlyoutCount;
  }
  m_SelectionNameAnimation->Play(0, m_BOFlyDeltaValue, {this, &CommomUI::OnSelectionNameFadeEnd});
  // This also switches the name back on, so that it can be seen fading; OnSelectionNameFadeEnd
  // switches it off.
  HideMoreItems();
}

void CommomUI::OnOperateFlyEnd(BuildingOperate* bo, float target) {
  // The target is 1 for a button that has flown in, and it stays active.
  if (target != 0) return;
  --mWaitingOperateUIFlyoutCount;
  bo->node().active(false);
  CheckReadyFlyin();
}

void CommomUI::CheckReadyFlyin() {
  if (mWaitingOperateUIFlyoutCount > 0 || mOperateUIList.empty()) return;
  // The building can vanish while the old buttons fly out; onFrame then clears the selection.
  if (isGone(mSelectedBuilding)) return;
  // The whole set is switched on first, so that the grid is laid out for all of it before the
  // first one flies.
  for (const int i : mOperateUIList) mOperates[i]->node().active(true);
  m_OperateGrid->Reposition();
  float wait = 0;
  for (const int i : mOperateUIList) {
    mOperates[i]->Init(mSelectedBuilding);
    mOperates[i]->Play(wait, 1);
    wait += m_WaitingTimeInterval;
  }
  if (mSelectedBuilding) ShowSelectionName(*mSelectedBuilding);
}

void CommomUI::ShowSelectionName(QELBuilding& building) {
  m_SelectionName->node().active(true);
  if (auto* const updated = m_SelectionName->get<UpdateObjectNameLabel>()) {
    // The class of the building decides which table its id is looked up in. Without a row, the
    // name in the updater is left as it was.
    const auto id = building.objectID;
    auto* const others = Conf::DecorationNaturalConfManager::Instance();
    if (dynamic_cast<QELNatural*>(&building)) {
      updated->level = -1;
      if (const auto row = others->GetNaturalData(id)) updated->name = row->name;
    } else if (dynamic_cast<QELDecoration*>(&building)) {
      updated->level = -1;
      if (const auto row = others->GetDecorationData(id)) updated->name = row->name;
    } else if (!dynamic_cast<QuvLua::LuaGiftBuilding*>(&building)) {
      updated->level = building.level();
      const auto row = Conf::BuildingConfManager::Instance()->GetData(id);
      if (row) updated->name = row->name;
    }
  }
  m_SelectionName->text(building.BuildName());
  m_SelectionNameAnimation->Play(1, m_BOFlyDeltaValue);
}

void CommomUI::showBuildingOperate(bool show) {
  for (const int i : mOperateUIList) {
    const std::string type = mOperates[i]->type();
    // These two keep their state whether the others are hidden or shown. The list itself does not
    // change, so a later call reaches the same buttons.
    if (type == "OPERATE_MulUpgrade" || type == "OPERATE_MulRotate") continue;
    mOperates[i]->node().active(show);
  }
}

void CommomUI::ResetBuildingOperate() {
  for (const int i : mOperateUIList) mOperates[i]->Reset();
}

void CommomUI::NotifySelectCommon() { onSelectCommon(); }

void CommomUI::OnSelectionNameFadeEnd(CardFadeEffect* /*fx*/) {
  m_SelectionName->node().active(false);
}

int CommomUI::SortBuildingOperate(const BuildingOperate& bo1, const BuildingOperate& bo2) {
  // Negative if bo1 comes first. Names are compared by character, so "10" comes before "2".
  return bo1.node().name.compare(bo2.node().name);
}

void CommomUI::InitMoreUi(QELBuilding* bld) {
  mMoreItemBld = bld;
  m_SelectionName->node().active(false);
  // The template card sits in the grid, so its parent leads there; the lookup is done once.
  if (!mGrid) mGrid = pfbAccItem->node().parent()->get<UICenterGrid>();
  boAccBg->active(true);
  mGrid->node().active(true);
}

void CommomUI::ShowMoreItems(QELBuilding* bld) {
  if (!bld) return;
  InitMoreUi(bld);
  const auto rules = Conf::GameplayConfManager::Instance()
                         ->GetConfig<Conf::GameplayConfManager::BuildAccTimeConf>();
  std::size_t used = 0;
  for (const std::string& code : rules ? rules->ItemCodes() : std::vector<std::string>()) {
    if (ItemDataManager::Instance()->getLeftNumber(code) < 1) continue;
    // Cards are kept and refilled: with three from before and two codes in stock, the first two
    // are used. Switching off the others is up to HideMoreItems.
    if (used == mUiItems.size()) {
      mUiItems.push_back(QuvUIUtility::CreateInstance(pfbAccItem.get(), &mGrid->node()));
    }
    const Ref<BOAccItem> card = mUiItems[used++];
    card->node().active(true);
    card->Init(code, {this, &CommomUI::OnAccItemClick});
  }
  mGrid->Reposition();
}

void CommomUI::HideMoreItems() {
  m_SelectionName->node().active(true);
  boAccBg->active(false);
  // The grid is unknown until items have been shown for the first time, and OnUnSelect comes here
  // before that.
  if (mGrid) mGrid->node().active(false);
  for (const Ref<BOAccItem>& card : mUiItems) card->node().active(false);
  mMoreItemBld = nullptr;
}

void CommomUI::OnAccItemClick(BOAccItem* card) {
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(card->AccItemCode());
  if (!mMoreItemBld || !item) return;
  const auto request = std::make_shared<BOAccItem::UseAccItemEvent>();
  request->SetData(item->item_guid, mMoreItemBld->BuildingData()->uniqueID);
  // The building is captured because the row may be closed or belong to another one when the
  // answer arrives. Its new end time is still applied, but the row is refreshed only if it still
  // shows this building.
  askBackend(this, request, [this, building = mMoreItemBld](const auto& answered) {
    const auto reply = answered->Data();
    for (const std::shared_ptr<BuildingData>& changed : reply->build_list) {
      if (!building || changed->uniqueID != building->BuildingData()->uniqueID) continue;
      building->UpgradeEndsAt(changed->updateEndTime);
      building->PlayFastBuildCfx();
    }
    // The item's new state must be stored before the cards are refreshed below.
    if (reply->item) ItemDataManager::Instance()->setRecvItem(reply->item);
    if (building && building == mMoreItemBld) RefreshMoreItemUI();
  });
}

void CommomUI::RefreshMoreItemUI() {
  for (const Ref<BOAccItem>& card : mUiItems) {
    if (card->node().active()) card->RefreshUI();
  }
  if (mGrid) mGrid->Reposition();
  // The last one is used up: the row closes, and the button that opens it goes.
  const auto shown = [](const Ref<BOAccItem>& card) { return card->node().active(); };
  const auto home = QELCamera::ActiveScene<BuildSceneManager>();
  if (home && std::ranges::none_of(mUiItems, shown)) home->UpdateBuildingOperate();
}

void CommomUI::OnPurchasedClick() {
  ShopUI* const shop = QuvGameManager::instance()->ShopUI->get<ShopUI>();
  // The shop gets the current amounts before its page is opened.
  shop->Init(ptrPlayerData->GetGem(), ptrPlayerData->GetGold(), ptrPlayerData->GetFood(),
             ptrPlayerData->GetIron());
  shop->OnTreasureClick();
}

void CommomUI::SetResourceUI(bool bShow) { cldGoldRoot->node().parent()->active(bShow); }

void CommomUI::SetupInReviewUI() {
  if (!QuvLua::QelCsProxy::Instance()->InReview()) return;
  // Paths start below /UI, and one that is not found is skipped silently, so renaming a node in
  // the scene means changing it here too. The two literals in brackets join into one path.
  static constexpr const char* hidden[] = {
      "InGameUI/Camera/BuildUI/Panel/AnchorTopLeft/EmpirePoint",
      "InGameUI/Camera/BuildUI/Panel/AnchorTopLeft/btnVip",
      "InGameUI/Camera/BuildUI/Panel/AnchorTopLeft/AvatarPlayer",
      "myChat",
      "InGameUI/Camera/BuildUI/PanelAdv/AnchorButtomLeft",
      "InGameUI/Camera/BuildUI/PanelAdv/AnchorButtomRight/Training",
      "InGameUI/Camera/BuildUI/PanelAdv/AnchorButtomRight/btnLm",
      "InGameUI/Camera/BuildUI/PanelAdv/AnchorButtomRight/Bag",
      "InGameUI/Camera/BuildUI/PanelAdv/AnchorTopRight",
      "InGameUI/Camera/BuildUI/PanelAdv/AnchorTopLeft",
      "InGameUI/Camera/BuildUI/PanelAdv/AnchorTopCenter/Worker",
      "PopUI/Camera/AnchorCenter/BattleChooseUI/PanelChoiceMode/1-Multiplayer",
      ("PopUI/Camera/AnchorCenter/ShopUIRoot/PanelAdv/6-GO-1ndMenu/6-Grid-Grid/"
       "6E-Btn-HeroAndEquipment"),
      "PopUI/Camera/AnchorCenter/ShopUIRoot/PanelAdv/6-GO-1ndMenu/6-Grid-Grid/6F-Btn-Decorations",
      "PopUI/Camera/AnchorCenter/ShopUIRoot/PanelAdv/6-GO-1ndMenu/Btn-TreasurePetshop",
      "PopUI/Camera/AnchorCenter/ShopUIRoot/PanelAdv/6-GO-1ndMenu/Btn-TreasureSkinshop",
      "PopUI/Camera/AnchorCenter/BattleChooseUI/m_GoSingleElements/StarPlate",
      "PopUI/Camera/AnchorCenter/BattleChooseUI/m_GoSingleElements/StarIcon",
      "PopUI/Camera/AnchorCenter/BattleChooseUI/m_GoSingleElements/m_LblTotalStar2",
      "PopUI/Camera/AnchorCenter/BattleChooseUI/m_GoSingleStageElements/m_LblStageName",
      "PopUI/Camera/AnchorCenter/BattleChooseUI/m_GoSingleStageElements/m_LblStageDesc"};
  const Node* const screens = Scene::find("/UI");
  for (const char* path : hidden) {
    // Windows are closed by now, but in the scene.
    if (Node* const found = screens ? screens->find(path) : nullptr) found->active(false);
  }
}
