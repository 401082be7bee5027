/*
 * Describes the pet championship result view, with separate parts for victory and defeat and for
 * winner and loser.
 */
#include "modes/UIPetChampionshipResult.h"

namespace Championship {

DESCRIBE(UIPetChampionshipResult, Component) {
  PARTS(uiVictory, uiDefeat, txtVictoryScore, txtDefeatScore, txtPetCoin, uiWinner, uiLoser);
  HANDLERS(OnReturnHomeClick, OnCloseClick);
}

Ref<UIPetChampionshipResult> UIPetChampionshipResult::Open(
    const std::shared_ptr<PetChampionResultData>& /*dt*/) {
  NOT_BUILT();
}

void UIPetChampionshipResult::OnReturnHomeClick() { NOT_BUILT(); }

void UIPetChampionshipResult::OnCloseClick() { NOT_BUILT(); }

// Takes the same data type as Open, but is not among the handlers described above.
void UIPetChampionshipResult::OnResultReceived(
    const std::shared_ptr<PetChampionResultData>& /*dt*/) {
  NOT_BUILT();
}

void UIPetChampionshipResult::InitView() { NOT_BUILT(); }

}  // namespace Championship
