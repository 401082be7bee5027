/*
 * Lets the player assign followers to the heroes who hold a slot. LoadHeros splits the player's
 * heroes into two rows of icons and selects the first master; a click above moves the selection, a
 * click below asks the follow data to add that hero to the selected master. Removal is a request
 * as well. Neither changes the icons directly: OnFollowDataReceived redraws both rows and the
 * count once a reply comes. Closing the view refreshes the cooldowns on the hero screen it was
 * opened from.
 */
#include "heroes/screens/UIFollowHeroView.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/ZVFollowDataEvent.h"
#include "heroes/screens/HeroUI.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/UIPopupDesc.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UIFollowHeroView, Component, HeroIcon_IFollowVerify) {
  PARTS(uiHint, pfbMasterIcon, pfbFollowIcon, selCursor, txtFollowNum, goPopupInfo, popupOffset,
        txtFollowName, txtAbility, txtFollowAtk, txtFollowHp);
  HANDLERS(OnInfoClick, OnInfoCloseClick, OnCloseClick, OnCloseAllClick);
}

Ref<UIFollowHeroView> UIFollowHeroView::Open(HeroUI* heroUI) {
  const auto view = openScreen<UIFollowHeroView>("LegacyUis", "UIFollowHeroView", &heroUI->node());
  if (!view) return {};
  view->LoadHeros(heroUI);
  view->node().localPosition({0, 0, -50});
  return view;
}

void UIFollowHeroView::LoadHeros(HeroUI* heroUI) {
  mHeroUi = heroUI;
  std::vector<std::shared_ptr<HeroData>> masters, others;
  for (const auto& [id, hero] : player().heroDict) {
    // A slot above 0 puts a hero in the master row, whatever IsPostHero says. Heroes without a
    // slot go to the other row, except post heroes, who appear in neither.
    if (hero->slotIndex > 0) {
      masters.push_back(hero);
    } else if (!hero->IsPostHero()) {
      others.push_back(hero);
    }
  }
  // Masters stand in slot order: slots 3, 1, 2 are shown as 1, 2, 3. Equal slots would keep the
  // order of the dictionary.
  std::ranges::stable_sort(masters, {}, [](const auto& hero) { return hero->slotIndex; });
  // Matches the cursor, which is put on the first master icon below. Without masters a new view
  // keeps -1, and clicks on followers then send nothing.
  if (!masters.empty()) mSelHeroId = masters[0]->objectID;
  mUiMasterIcons =
      FillHeroList(masters, pfbMasterIcon.get(), {this, &UIFollowHeroView::OnMainHeroIconClick});
  mUiFollowIcons =
      FillHeroList(others, pfbFollowIcon.get(), {this, &UIFollowHeroView::OnFollowHeroIconClick});
  if (!mUiMasterIcons.empty()) SetCursor(mUiMasterIcons[0].get());
  for (const Ref<HeroIcon>& icon : mUiFollowIcons) {
    // Gives the icon this view as its HeroIcon_IFollowVerify, the interface through which IsMax
    // can be asked.
    icon->SetVerify(this);
    icon->SetMasterFlag();
  }
  SetFollowHeroDesc();
}

bool UIFollowHeroView::IsMax() {
  const auto& follows = player().FollowDataAdapter();
  // Missing follow data counts as not full. With a limit of 3, two followers give false and three
  // give true.
  return follows && follows->CurFollowHeros() >= follows->MaxFollowHeros();
}

void UIFollowHeroView::OnInfoClick() {
  UIPopupDesc::OpenAbUi(SnsGlobal::instance()->dialogUI->node().parent(), "LegacyUis",
                        "UIHeroFollowPopupDesc", nullptr);
}

void UIFollowHeroView::OnInfoCloseClick() { goPopupInfo->active(false); }

void UIFollowHeroView::OnCloseClick() {
  // The hero screen remains after this view, so its cooldowns are brought up to date before this
  // one goes.
  if (mHeroUi) {
    mHeroUi->RefreshMasterCds();
    mHeroUi->RefreshHeroCds();
  }
  node().destroy();
}

void UIFollowHeroView::OnCloseAllClick() {
  OnCloseClick();
  if (mHeroUi) mHeroUi->OnCloseClick();
}

UIFollowHeroView::Icons UIFollowHeroView::FillHeroList(
    const std::vector<std::shared_ptr<HeroData>>& heroes, HeroIcon* pfb,
    const HeroIcon::IconDlg& onClick) {
  Icons icons;
  if (!pfb) return icons;
  // The prefab sits in the row itself as a hidden template; the copies are made beside it and
  // switched on one by one.
  pfb->node().active(false);
  Node* const root = pfb->node().parent();
  const Ref<Shrine> shrine = ownCity()->shrine();
  for (const auto& hero : heroes) {
    // Stays null when the city has no shrine or the shrine holds no state for this hero; the icon
    // is then set up without one.
    const auto* const state =
        shrine ? shrine->heroStateDict().find(static_cast<QELObjectID>(hero->objectID)) : nullptr;
    HeroIcon* const icon = Node::instantiate(pfb, root);
    icon->node().localPosition({});
    icon->node().localScale(Vec3::one());
    icon->node().active(true);
    icon->Init(nullptr, hero->objectID, true, state ? *state : nullptr);
    icon->HideBag();
    icon->SetIconEvent(onClick);
    icons.push_back(icon);
  }
  // Laid out once, after the last icon is in place, since each copy starts at the origin.
  if (auto* const grid = root->get<Grid>()) grid->layout();
  return icons;
}

void UIFollowHeroView::SetCursor(HeroIcon* icon) {
  // As a child of the icon the cursor moves with it, and its position and scale are then set
  // relative to that icon.
  selCursor->parent(&icon->node());
  selCursor->localPosition({0, 0, icon->node().localPosition().z});
  selCursor->localScale(Vec3::one());
  selCursor->active(false);  // so that it begins anew
  selCursor->active(true);
}

void UIFollowHeroView::SetFollowHeroDesc() {
  if (!txtFollowNum) return;
  const auto& follows = player().FollowDataAdapter();
  txtFollowNum->text(follows ? text::format(uiHint.GetHint("battleFollowHint"),
                                            {follows->CurFollowHeros(), follows->MaxFollowHeros()})
                             : "");
}

// Clicks on an icon's extras mean the same in both rows. True when it was one.
bool UIFollowHeroView::DoCommonHeroIcon(const Icons& /*list*/, HeroIcon* icon) {
  switch (icon->ClickType()) {
    case HeroIcon::EmClickType::FollowInfo:
      ShowFollowInfo(icon);
      return true;
    case HeroIcon::EmClickType::Drag:
      OnInfoCloseClick();
      return true;
    case HeroIcon::EmClickType::Recovery:
      mHeroUi->RefreshHeroCds();
      return true;
    default:
      return false;
  }
}

void UIFollowHeroView::OnMainHeroIconClick(HeroIcon* icon) {
  // Clicks on an icon's extras end here, so they never change the selected master.
  if (DoCommonHeroIcon(mUiMasterIcons, icon)) return;
  if (std::ranges::count(mUiMasterIcons, Ref<HeroIcon>(icon)) > 0) {
    mSelHeroId = icon->HeroId();
    SetCursor(icon);
  }
  // A Clear click has already selected its master by now; it goes on to ask for the removal of
  // that master's followers.
  if (icon->ClickType() != HeroIcon::EmClickType::Clear) return;
  player().FollowDataAdapter()->SendRemoveFollowByMasterHid(
      icon->HeroId(), {this, &UIFollowHeroView::OnFollowDataReceived});
}

void UIFollowHeroView::OnFollowHeroIconClick(HeroIcon* icon) {
  // Below 0 no master is selected, so there is nobody to follow.
  if (DoCommonHeroIcon(mUiFollowIcons, icon) || mSelHeroId < 0) return;
  const auto& follows = player().FollowDataAdapter();
  // Nothing is sent until the player's follow record is there.
  if (!follows || !follows->PlayerExtra()) return;
  const auto hero = player().GetHeroData(icon->HeroId());
  // Asked before the limit, so a hero who already has a master gets this hint even when the number
  // of followers is full.
  if (hero && hero->MasterHero()) return showTip(uiHint.GetHint("hf_is_follow_hero_hint"));
  if (IsMax()) return showTip(uiHint.GetHint("hf_enough_follow_hero_hint"));
  follows->SendAddFollowEvent(mSelHeroId, icon->HeroId(),
                              {this, &UIFollowHeroView::OnFollowDataReceived});
}

void UIFollowHeroView::ShowFollowInfo(HeroIcon* icon) {
  if (!goPopupInfo) return;
  goPopupInfo->active(true);
  if (popupOffset) {
    // The icon's place is converted into the popup's own coordinates, because the two hang under
    // different nodes. Depth is dropped to keep the moving part in the popup's plane.
    Vec3 place = goPopupInfo->toLocal(icon->node().position());
    place.z = 0;
    popupOffset->localPosition(place);
  }
  SetFollowInfoDesc(icon->HeroId());
}

void UIFollowHeroView::SetFollowInfoDesc(int heroId) {
  const auto hero = player().GetHeroData(heroId);
  if (!hero) return;
  // Each label is optional; those not set in the layout are passed over.
  const auto write = [](const Ref<Label>& label, const std::string& words) {
    if (label) label->text(words);
  };
  write(txtFollowName, QuvUIUtility::GetHeroName(heroId));
  write(txtAbility, std::to_string(hero->BaseSupportHpVal()) + "%");
  // The support value is a percentage of the hero's own health: 10 with 2000 health gives 200.
  write(txtFollowHp, std::to_string(hero->BaseSupportHpVal() * hero->BattleHp() / 100));
  // The skill's support is added before the percentage is taken: 10 percent of 300 attack plus 50
  // gives 35.
  write(txtFollowAtk, std::to_string(hero->BaseSupportAtkVal() *
                                     (hero->BattleAtk() + hero->SkillSupportVal()) / 100));
}

void UIFollowHeroView::OnFollowDataReceived(
    const std::shared_ptr<QuvData::ServerFollowData>& /*reply*/) {
  // The reply itself isn't read. Both rows are redrawn, as one change can concern a master above
  // and a follower below.
  for (const Icons* row : {&mUiMasterIcons, &mUiFollowIcons}) {
    for (const Ref<HeroIcon>& icon : *row) icon->SetFollowIcons();
  }
  SetFollowHeroDesc();
}

}  // namespace QuvUI
