/*
 * Shows the bracket before the quarter-finals and lets the player page between its two groups.
 * Open creates the view if none is live, then refreshes it through Init, a clearing of the cards
 * and InitView before adding it to the UI queue. Open, Close, Show and onDestroy share one live
 * pointer, so a single view is tracked at a time. mGroup decides which group is visible, and the
 * methods here that set it call InitMatchGroupPhase to apply the change.
 */
#include "modes/UIChampionshipVs16.h"

#include "engine/object/Node.h"
#include "game/QuvGameManager.h"
#include "modes/ChampionshipManager.h"
#include "modes/ChampionshipScoreBoardData.h"
#include "modes/UIChampionshipBattleView.h"
#include "modes/UIChampionshipCard.h"
#include "pets/PetManager.h"
#include "ui/QuvUIUtility.h"
#include "ui/UICustomQueueManager.h"

namespace Championship {

// Empty until Open creates a view, and emptied again by Close or onDestroy.
static Static<Ref<UIChampionshipVs16>> live;

DESCRIBE(UIChampionshipVs16, UIChampionshipVsView) {
  PARTS(knockoutCards, knockoutRoot, group16Root, group32Root, round16);
  HANDLERS(OnGroupPreClick, OnGroupNextClick);
}

Ref<UIChampionshipVs16> UIChampionshipVs16::Open(
    const std::shared_ptr<ChampionshipScoreBoardData>& dt) {
  // The resource is chosen only on creation. Non-pet data gives UIResName; pet data gives
  // UIPetCrossResName when the battle kind is CrossChampion and UIPetResName otherwise.
  if (!*live) {
    const bool pets = dynamic_cast<PetQualifierScoreBoardData*>(dt.get());
    const bool cross =
        QelPet::PetManager::Instance()->BattleSk() == QelPet::EBattleSk::CrossChampion;
    *live = QuvUIUtility::OpenUI<UIChampionshipVs16>(
        nullptr, QuvGameManager::instance()->ShopUI->parent(), ChampionshipManager::AB_Res,
        !pets   ? UIResName
        : cross ? UIPetCrossResName
                : UIPetResName);
  }
  const Ref<UIChampionshipVs16> view = *live;
  view->node().active(true);
  view->Init(dt);
  // A reused view may still hold cards from an earlier opening, so they are cleared before
  // InitView shows them.
  ClearPositionView(view->knockoutCards);
  view->InitView();
  QuvUI::UICustomQueueManager::Instance()->Add(&view->node());
  return view;
}

void UIChampionshipVs16::Close() {
  // The view must be closed while the pointer still reaches it; the reset afterwards does no harm
  // if onDestroy has already cleared it.
  if (*live) (*live)->OnCloseClick();
  *live = nullptr;
}

// Does not create a view: with none live, the result is an empty Ref. Unlike Open, it leaves data
// and queue alone.
Ref<UIChampionshipVs16> UIChampionshipVs16::Show() {
  UIChampionshipBattleView::Close();
  if (*live) (*live)->node().active(true);
  return *live;
}

void UIChampionshipVs16::Init(const std::shared_ptr<ChampionshipScoreBoardData>& dt) {
  UIChampionshipVsView::Init(dt);
  // Every Init starts at Group16, even if a reused view was left on Group32. It must be set before
  // InitMatchGroupPhase reads it.
  mGroup = GroupPhase::Group16;
  InitMatchGroupPhase();
}

void UIChampionshipVs16::OnDescClick(Node* go) { ShowBattleOfCard(go); }

void UIChampionshipVs16::InitView() {
  UIChampionshipVsView::InitView();
  ShowCards(knockoutCards, true);
}

void UIChampionshipVs16::InitMatchGroupPhase() {
  UIChampionshipVsView::InitMatchGroupPhase();
  if (mGroup == GroupPhase::QuarterFinal) return;
  // Group32 shows its own root; any other phase that gets here, None included, shows group16Root.
  group16Root->active(mGroup != GroupPhase::Group32);
  group32Root->active(mGroup == GroupPhase::Group32);
}

void UIChampionshipVs16::OnGroupPreClick() {
  if (round16.empty()) return;
  const auto place = std::ranges::find(round16, mGroup);
  // Steps back with wrap-around: in {Group16, Group32}, Group32 goes to Group16 and Group16 goes
  // to Group32. Testing for begin first avoids stepping before the list, and a group not found
  // takes the last entry.
  mGroup = place == round16.begin() || place == round16.end() ? round16.back() : *(place - 1);
  InitMatchGroupPhase();
}

void UIChampionshipVs16::OnGroupNextClick() {
  if (round16.empty()) return;
  const auto place = std::ranges::find(round16, mGroup);
  // end is tested first because place + 1 would be invalid there. A group that is not found, like
  // the last one, leads to the first entry.
  const bool last = place == round16.end() || place + 1 == round16.end();
  mGroup = last ? round16.front() : *(place + 1);
  InitMatchGroupPhase();
}

void UIChampionshipVs16::onDestroy() {
  // The comparison keeps an old view that is destroyed late from clearing the pointer to a newer
  // one.
  if (*live == this) *live = nullptr;
}

}  // namespace Championship
