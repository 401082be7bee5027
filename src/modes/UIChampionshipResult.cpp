/*
 * Describes the championship result view, with five parts and OnReturnHomeClick as its handler.
 */
#include "modes/UIChampionshipResult.h"

namespace Championship {

DESCRIBE(UIChampionshipResult, Component) {
  PARTS(txtResult, txtDestroy, txtLeftTime, stars, tsfTroops);
  HANDLERS(OnReturnHomeClick);
}

// star and percent are both ints, so swapping them still compiles. The order star, cards, percent
// is the same as in InitView.
Ref<UIChampionshipResult> UIChampionshipResult::Open(
    int /*star*/, const std::vector<Ref<SoldierCard_Camp>>& /*consumeCards*/, int /*percent*/) {
  NOT_BUILT();
}

void UIChampionshipResult::SetBattleTime(int /*use_time*/) { NOT_BUILT(); }

void UIChampionshipResult::ClearBattleTime() { NOT_BUILT(); }

void UIChampionshipResult::OnReturnHomeClick() { NOT_BUILT(); }

void UIChampionshipResult::onDestroy() { NOT_BUILT(); }

void UIChampionshipResult::InitView(int /*star*/,
                                    const std::vector<Ref<SoldierCard_Camp>>& /*cards*/,
                                    int /*percent*/) {
  NOT_BUILT();
}

}  // namespace Championship
