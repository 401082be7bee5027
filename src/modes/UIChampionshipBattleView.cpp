/*
 * Describes the championship battle view, with one click handler and one trigger handler that
 * receives an int code.
 */
#include "modes/UIChampionshipBattleView.h"

namespace Championship {

DESCRIBE(UIChampionshipBattleView, Component) {
  HANDLERS(OnBattleClick, OnChampionshipBattleTrigger);
}

Ref<UIChampionshipBattleView> UIChampionshipBattleView::Open(
    const std::shared_ptr<PlayerPosition>& /*player*/) {
  NOT_BUILT();
}

// The Show methods of UIChampionshipVs16 and UIChampionshipVs4 call this without an object, so it
// must stay static.
void UIChampionshipBattleView::Close() { NOT_BUILT(); }

void UIChampionshipBattleView::OnBattleClick() { NOT_BUILT(); }

void UIChampionshipBattleView::OnChampionshipBattleTrigger(int /*code*/) { NOT_BUILT(); }

void UIChampionshipBattleView::onDestroy() { NOT_BUILT(); }

}  // namespace Championship
