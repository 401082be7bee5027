/*
 * Shows the early bracket one group at a time. Opening starts with the first group, and the two
 * paging buttons change mGroup and then call InitMatchGroupPhase, which renews the heading and
 * swaps the visible half. The cards of both groups are filled together by InitView, so paging
 * loads nothing.
 */
#include "modes/championship_screens/UIChampionshipVs16.h"

#include "engine/object/Node.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship_screens/UIChampionshipCard.h"

namespace Championship {

DESCRIBE(UIChampionshipVs16, UIChampionshipVsView) {
  PARTS(knockoutCards, knockoutRoot, group16Root, group32Root, round16);
  HANDLERS(OnGroupPreClick, OnGroupNextClick);
}

void UIChampionshipVs16::Init(const BoardPtr& dt) {
  UIChampionshipVsView::Init(dt);
  // The base Init has already run the override below with the former group, hence the second call.
  mGroup = GroupPhase::Group16;
  InitMatchGroupPhase();
}

void UIChampionshipVs16::InitView() {
  UIChampionshipVsView::InitView();
  ShowCards(knockoutCards, true);
}

void UIChampionshipVs16::InitMatchGroupPhase() {
  UIChampionshipVsView::InitMatchGroupPhase();
  if (mGroup == GroupPhase::QuarterFinal) return;
  group16Root->active(mGroup != GroupPhase::Group32);
  group32Root->active(mGroup == GroupPhase::Group32);
}

void UIChampionshipVs16::OnGroupPreClick() {
  if (round16.empty()) return;
  const auto place = std::ranges::find(round16, mGroup);
  // Wraps around: from Group16, the first entry, it goes to Group32, the last.
  mGroup = place == round16.begin() || place == round16.end() ? round16.back() : *(place - 1);
  InitMatchGroupPhase();
}

void UIChampionshipVs16::OnGroupNextClick() {
  if (round16.empty()) return;
  const auto place = std::ranges::find(round16, mGroup);
  // A group that is not in the list counts as the last, so the next one is the front.
  const bool last = place == round16.end() || place + 1 == round16.end();
  mGroup = last ? round16.front() : *(place + 1);
  InitMatchGroupPhase();
}

}  // namespace Championship
