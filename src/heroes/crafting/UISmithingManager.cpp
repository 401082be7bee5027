/*
 * Drives the smithing screen through three popups: home, choice of an item and smithing.
 * OpenPopupView switches between them, and opening the choice clears the selection and asks
 * SmithingManager for the items of the current part. Answers come back through
 * OnSmithingDataChanged, which fills the icons, starts the smithing animation or moves to the next
 * level after an upgrade. mSelItem and mSmLevel say what the smithing popup shows, and its refresh
 * methods need mSelItem set. mUiPending blocks a second request, level changes and the info popup
 * until the answer has been handled.
 */
#include "heroes/crafting/UISmithingManager.h"

#include "config/items/ItemConfManager.h"
#include "config/items/SmithingConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/Tween.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIRequiredRef.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/RequiredConfig.h"
#include "heroes/data/SmithingItemEvent.h"
#include "inventory/items/Item.h"
#include "inventory/items/SmithData.h"
#include "l10n/LangMappingKeys.h"
#include "scripting/AssetbundleManager.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/dialogs/UIPopupDesc.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

static void hideAll(const std::vector<Ref<Node>>& nodes) {
  for (const Ref<Node>& one : nodes) one->active(false);
}

namespace QuvUI {

DESCRIBE(UISmithingManager, Component, QuvData::ISmithAdapter) {
  PARTS(popUpHome, popUpSelect, popUpSmith, tabItemParts, selPfbRoot, goSelectBg, txtHeroName,
        selSmithUiRoot, txtSmithLv, btnPreSmithLevel, btnNextSmithLevel, sprAtt, txtAttVal,
        txtSmithingRate, txtRateRange, txtRateRangeHint, pfbReqItem, btnUpGrade, smithingStars,
        appearStars, animSmith, smithingDuration, startAlpha, appearDuration);
  HANDLERS(OnSelectItemClick, OnConfirmSmithClick, OnLevelSubClick, OnLevelAddClick, OnSmithClick,
           OnUpgradeClick, OnInfoClick, OnCloseClick);
}

UISmithingManager* UISmithingManager::sInstance() { return live<QuvUI::UISmithingManager>->get(); }

Ref<UISmithingManager> UISmithingManager::Open() {
  if (!openScreen<UISmithingManager>(AB_Res, UIResName)) return {};
  UISmithingManager& screen = **live<QuvUI::UISmithingManager>;
  // The cell is made once per screen, so another Open of a live screen reuses it.
  if (!screen.mSelUiItem) {
    screen.mSelUiItem = UIItemRef::NewUiItemRef(screen.selSmithUiRoot.get());
    if (screen.mSelUiItem->gpSmith) screen.mSelUiItem->gpSmith->active(false);
  }
  return *live<QuvUI::UISmithingManager>;
}

void UISmithingManager::OnSmithingDataChanged(QuvData::SmithDataSk sk, const Value& args) {
  using Smithed = QuvData::SmithingItemEvent::SmithServerData;
  using Upgraded = QuvData::UpgradeSmithingItemEvent::SmithServerData;
  if (sk == QuvData::SmithDataSk::LoadParts) {
    InitPartItemViews(QuvData::SmithingManager::Instance()->PartSmithes());
    SelectLastItem();
  } else if (sk == QuvData::SmithDataSk::SmithItem) {
    const auto reply = args.as<std::shared_ptr<Smithed>>();
    if (reply && reply->code == 0) {
      // mUiPending stays set here; PlaySmithing clears it when the animation is over.
      run(PlaySmithing());
    } else {
      mUiPending = false;
      if (reply) reply->ShowMessage();
    }
  } else if (sk == QuvData::SmithDataSk::Upgrade) {
    mUiPending = false;
    const auto reply = args.as<std::shared_ptr<Upgraded>>();
    // The player may have left the smithing popup before the reply came. mSelItem can then be
    // null, and StepLevel would read through it.
    if (!reply || reply->code != 0 || mStatus != PopupSk::Smith) return;
    PlaySmithClip(1);
    StepLevel(1);
  }
}

void UISmithingManager::OnSelectItemClick() { OpenPopupView(PopupSk::SelectItem); }

void UISmithingManager::OnConfirmSmithClick() {
  if (!mSelItem) return OpenPopupView(PopupSk::Home);
  // Starts from the first level, as a level left over from the previous item may not exist for
  // this one.
  mSmLevel = 0;
  mSelUiItem->itRef = mSelItem;
  LoadRequiredData();
  OpenPopupView(PopupSk::Smith);
  RefreshSmithView();
  PlayAppearStars(1);
}

void UISmithingManager::OnLevelSubClick() {
  // mSmLevel must not move during a request, because the result is shown for the level it holds.
  if (!mUiPending) StepLevel(-1);
}

void UISmithingManager::OnLevelAddClick() {
  if (!mUiPending) StepLevel(1);
}

void UISmithingManager::OnSmithClick() {
  // The empty test comes first, so a click without required items does not set mUiPending.
  if (mSmReqItems.empty() || std::exchange(mUiPending, true)) return;
  QuvData::SmithingManager::Instance()->SendSmithingItemEvent(mSmReqItems, mSmLevel);
}

void UISmithingManager::OnUpgradeClick() {
  // Only an item with smith data can be upgraded; for others the click ends before the flag is
  // set.
  if (!mSelItem || !mSelItem->SmData() || std::exchange(mUiPending, true)) return;
  QuvData::SmithingManager::Instance()->SendUpgradeSmithingItemEvent(mSmLevel);
}

void UISmithingManager::OnInfoClick() {
  if (!mUiPending) UIPopupDesc::OpenAbUi(&node(), AB_Res, "UISmithingPopupDesc", nullptr);
}

void UISmithingManager::OnCloseClick() {
  // The smithing popup leads back to the choice of item; from the other two the window closes.
  if (mStatus == PopupSk::Smith) return OpenPopupView(PopupSk::SelectItem);
  node().destroy();
}

void UISmithingManager::onStart() {
  for (const Ref<UICheckboxEx>& tab : tabItemParts) {
    tab->onStateChanged = {this, &UISmithingManager::OnPartTabChanged};
  }
  QuvData::SmithingManager::Instance()->EnterSmithing();
  QuvData::SmithingManager::Instance()->AddSmithing(this);
  // Opened last, once the tabs are wired and this screen is registered with the manager.
  OpenPopupView(PopupSk::Home);
}

void UISmithingManager::onDestroy() {
  // The manager was given this object in onStart and must not call it after it is gone.
  QuvData::SmithingManager::Instance()->RemoveSmithing(this);
  ZVTools::AssetbundleManager::Instance()->FreeAssetBundle(AB_Res);
}

void UISmithingManager::OpenPopupView(PopupSk sk) {
  // The old selection is cleared before the popup appears, so it opens without the previous
  // choice.
  if (sk == PopupSk::SelectItem) InitSelectData();
  popUpHome->active(sk == PopupSk::Home);
  popUpSelect->active(sk == PopupSk::SelectItem);
  popUpSmith->active(sk == PopupSk::Smith);
  mStatus = sk;
}

void UISmithingManager::OnPartTabChanged(UICheckboxEx* tab) {
  // The tab being left reports a change too; only the one now checked counts.
  if (!tab->IsChecked()) return;
  const auto place = std::ranges::find(tabItemParts, Ref<UICheckboxEx>(tab));
  // The position of the tab in tabItemParts is the part index, so the third tab gives 2. It is set
  // before InitSelectData, which asks for the items.
  QuvData::SmithingManager::Instance()->SetPartIndex(
      static_cast<int>(place - tabItemParts.begin()));
  InitSelectData();
  if (auto* const list = selPfbRoot->node().nearestAbove<ScrollPanel>()) list->reset();
}

void UISmithingManager::InitSelectData() {
  mSelItem = nullptr;
  txtHeroName->text(LangMappingKeys::EWAR_NONE());
  goSelectBg->active(false);
  for (const Ref<UIItemRef>& icon : mUiItems) {
    icon->itRef = nullptr;
    icon->node().active(false);
  }
  // Asked last, so that the clearing above cannot wipe icons that the answer fills.
  QuvData::SmithingManager::Instance()->LoadPartItems();
}

// Icons are kept and reused: with five present and seven items, two are added. Spare icons are not
// hidden here, so this relies on InitSelectData having hidden them all beforehand.
void UISmithingManager::InitPartItemViews(const std::vector<ItemPtr>& list) {
  if (list.empty() || !selPfbRoot) return;
  for (std::size_t i = 0; i < list.size(); ++i) {
    if (i == mUiItems.size()) {
      const Ref<UIItemRef> icon = UIItemRef::NewUiItemRef(&selPfbRoot->node());
      icon->evtOnBagRefClick = {this, &UISmithingManager::OnItemRefClick};
      icon->node().add<DragForwarder>();
      mUiItems.push_back(icon);
    }
    mUiItems[i]->itRef = list[i];
    mUiItems[i]->node().active(true);
    mUiItems[i]->refresh();
  }
  selPfbRoot->layout();
}

void UISmithingManager::SelectLastItem() {
  const ItemPtr last = QuvData::SmithingManager::Instance()->LastSelectPart();
  // The test of last keeps a null from matching a cleared icon, whose itRef is null too. Without a
  // match the first icon is chosen.
  const auto icon =
      std::ranges::find_if(mUiItems, [&](const auto& one) { return last && one->itRef == last; });
  if (icon != mUiItems.end()) {
    OnItemRefClick(icon->get());
  } else if (!mUiItems.empty()) {
    OnItemRefClick(mUiItems[0].get());
  }
}

void UISmithingManager::OnItemRefClick(UIItemRef* icon) {
  mSelItem = icon->itRef;
  if (!mSelItem) return;
  // The manager is told of the choice here, since the later smith and upgrade requests pass no
  // item.
  QuvData::SmithingManager::Instance()->SelSmith(mSelItem);
  const auto hero = mSelItem->HData();
  txtHeroName->text(hero ? QuvUIUtility::GetHeroName(hero->objectID)
                         : LangMappingKeys::EWAR_NONE());
  run(LaterMoveFrame(icon));
}

// The grid has placed the icon by then.
Routine UISmithingManager::LaterMoveFrame(Ref<UIItemRef> icon) {
  co_await endOfFrame();
  co_await endOfFrame();
  // The icon may be gone after two frames, or another item may have been chosen, in which case the
  // newer call places the frame.
  if (!icon || icon->itRef != mSelItem) co_return;
  goSelectBg->position(icon->node().position());
  goSelectBg->active(true);
}

void UISmithingManager::LoadRequiredData() {
  const auto row = Conf::ItemConfManager::Instance()->GetSmithConf(mSelItem->item_code);
  const auto level = row ? row->UpConf(mSmLevel) : nullptr;
  if (!level) return;
  mSmReqItems.clear();
  // Copied into mSmReqItems, which both the cells and the smith request read, so what is shown is
  // what is sent.
  for (const auto& required : level->ReqItems()) mSmReqItems.push_back(required);
}

void UISmithingManager::RefreshSmithView() {
  mSelUiItem->refresh();
  // Must come before the rest, because it brings mSmLevel into range and the lines below look up
  // data by it.
  SetSmithLevelLimit();
  const auto level = SmLevelData();
  // Shown only if the level's own setting allows it and its smithing_level is below AllowLevel: 2
  // of 3 shows the button, 3 of 3 hides it.
  btnUpGrade->active(level && level->is_show_upgrade_button > 0 &&
                     level->smithing_level < AllowLevel());
  RefreshRequirements();
  RefreshAttribute();
  RefreshRateRange();
}

// Cells are reused like the icons: all are hidden, then as many as needed are shown, with new ones
// copied from pfbReqItem beside it. The pattern itself is hidden before the layout runs, so it
// does not stand among the cells.
void UISmithingManager::RefreshRequirements() {
  for (const Ref<UIRequiredRef>& cell : mUiReqItems) cell->node().active(false);
  Node* const root = pfbReqItem->node().parent();
  for (std::size_t i = 0; i < mSmReqItems.size(); ++i) {
    if (i == mUiReqItems.size()) {
      mUiReqItems.push_back(QuvUIUtility::CreateInstance(pfbReqItem.get(), root));
    }
    mUiReqItems[i]->node().active(true);
    mUiReqItems[i]->setRequiredConfig(mSelItem->item_guid, mSmReqItems[i], false);
    mUiReqItems[i]->refreshUI();
  }
  pfbReqItem->node().active(false);
  if (auto* const grid = root->get<Grid>()) grid->layout();
  if (auto* const grid = root->get<UICenterGrid>()) grid->Reposition();
}

void UISmithingManager::RefreshAttribute() {
  const auto row = Conf::ItemConfManager::Instance()->GetSmithConf(mSelItem->item_code);
  if (!row) return;
  const auto smithed = mSelItem->SmData();
  const auto level = SmLevelData();
  sprAtt->picture("attrs_" + enumText(row->att_type));
  // An item that was never smithed shows +0, and 0% below.
  txtAttVal->text("+" + std::to_string(smithed ? smithed->GetSmLevelVal(mSmLevel) : 0));
  txtSmithingRate->text(std::to_string(level ? level->smithing_rate : 0) + "%");
}

void UISmithingManager::RefreshRateRange() {
  if (!txtRateRange) return;
  const auto row = Conf::ItemConfManager::Instance()->GetSmithConf(mSelItem->item_code);
  const auto grade = row ? row->UpConf(mSmLevel) : nullptr;
  if (!grade) return;
  const auto level = SmLevelData();
  const int rate = level ? level->smithing_rate : 0;
  const auto range = [](int least, int most) { return fmt::format("{}%~{}%", least, most); };
  // A rate of 0 shows the range for the first smithing, 1 to 99 the usual one, and 100 or more no
  // range at all. With first_min_rate 10 and first_max_rate 20 a fresh level reads 10%~20%.
  txtRateRange->text(rate < 1     ? range(grade->first_min_rate, grade->first_max_rate)
                     : rate <= 99 ? range(grade->min_rate, grade->max_rate)
                                  : "");
  if (!txtRateRangeHint) return;
  txtRateRangeHint->text(
      LangMappingKeys::GetString(rate > 99 ? "WM_Smith_Hint02" : "WM_Smith_Hint01"));
}

// Wraps around at both ends. With a highest level of 4, stepping up from 4 gives 5 and so 0, and
// stepping down from 0 gives -1 and so 4. Levels count from 0 but the label from 1. When both
// arrows exist, the one that would leave the range is hidden.
void UISmithingManager::SetSmithLevelLimit() {
  const int highest = std::max(MaxSmLevel(), 0);
  if (mSmLevel < 0) mSmLevel = highest;
  if (mSmLevel > highest) mSmLevel = 0;
  txtSmithLv->text(std::to_string(mSmLevel + 1));
  if (!btnPreSmithLevel || !btnNextSmithLevel) return;
  btnPreSmithLevel->active(mSmLevel > 0);
  btnNextSmithLevel->active(mSmLevel < highest);
}

void UISmithingManager::StepLevel(int step) {
  mSmLevel += step;
  // The level has to be in range before LoadRequiredData looks up its row.
  SetSmithLevelLimit();
  LoadRequiredData();
  RefreshSmithView();
  PlayAppearStars(1);
}

int UISmithingManager::MaxSmLevel() const { return mSelItem->SmLevel(); }

std::shared_ptr<Inv::SmithLevel> UISmithingManager::SmLevelData() const {
  const auto smithed = mSelItem->SmData();
  return smithed ? smithed->GetSmLevelData(mSmLevel) : nullptr;
}

int UISmithingManager::AllowLevel() const {
  const auto smithed = mSelItem->SmData();
  return smithed ? smithed->AllowLevel() : 0;
}

// As many as the level is good. The sparks of the hammer give way to them.
void UISmithingManager::PlayAppearStars(float startAlpha) {
  hideAll(smithingStars);
  hideAll(appearStars);
  const auto level = SmLevelData();
  if (!level) return;
  // Multiplies before dividing, as whole numbers would otherwise lose the share: ten stars at a
  // rate of 35 give 350 / 100 = 3. A rate above 100 is cut to the number of stars by the min
  // below.
  const std::size_t shown =
      appearStars.size() * static_cast<std::size_t>(level->smithing_rate) / 100;
  for (std::size_t i = 0; i < std::min(shown, appearStars.size()); ++i) {
    appearStars[i]->active(true);
    // Fades from the parameter, which hides the member of the same name. Callers that pass 1 get
    // stars at full strength from the start.
    TweenAlpha::begin(*appearStars[i], appearDuration, 1).from = startAlpha;
  }
}

void UISmithingManager::PlaySmithClip(int index) {
  if (!animSmith) return;
  // The names are read once, on first use, and then addressed by position: 0 for smithing, 1 for
  // an upgrade. An index beyond the list plays nothing.
  if (mAnimClipNames.empty()) {
    for (const Ref<Clip>& clip : animSmith->clips) mAnimClipNames.push_back(clip->name);
  }
  if (index < std::ssize(mAnimClipNames)) animSmith->play(mAnimClipNames[index]);
}

// Lights the sparks one by one, plays the hammer clip to its end and only then shows the new
// figures. Five sparks at 0.2 seconds each take one second before the clip starts.
Routine UISmithingManager::PlaySmithing() {
  hideAll(smithingStars);
  hideAll(appearStars);
  for (std::size_t i = 0; i < smithingStars.size(); ++i) {
    smithingStars[i]->active(true);
    co_await seconds(smithingDuration);
  }
  PlaySmithClip(0);
  // The names are filled only when animSmith is set, so a non-empty list also means it can be used
  // here.
  const auto clip = mAnimClipNames.empty() ? nullptr : animSmith->state(mAnimClipNames[0]);
  if (clip && clip->length() > 0) co_await seconds(clip->length());
  // Cleared before the popup is checked, so that leaving during the animation does not keep the
  // buttons blocked.
  mUiPending = false;
  if (mStatus != PopupSk::Smith) co_return;  // the player has gone back to choose another item
  PlayAppearStars(startAlpha);
  LoadRequiredData();
  RefreshSmithView();
  if (auto* const anim = popUpSmith->get<ClipPlayer>()) {
    // Rewound first, so that the popup's animation runs from its beginning each time.
    anim->rewind();
    anim->play();
  }
}

DESCRIBE_ENUM(UISmithingManager::PopupSk) { MEMBERS(Home, SelectItem, Smith); }

}  // namespace QuvUI
