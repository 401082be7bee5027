/*
 * Describes a component with three parts and handlers for the player's own battle, info and close.
 * Open takes the score board as a shared pointer, so the caller fetches the board first.
 */
#include "pet_modes/UIPetQualifiers.h"

namespace QelPet {

DESCRIBE(UIPetQualifiers, Component) {
  PARTS(txtMyRank, txtMatchInfo, mPfbCard);
  HANDLERS(OnMyBattleClick, OnInfoClick, OnCloseClick);
}

Ref<UIPetQualifiers> UIPetQualifiers::Open(
    const std::shared_ptr<Championship::PetQualifierScoreBoardData>& /*board*/) {
  NOT_BUILT();
}

void UIPetQualifiers::Close() { NOT_BUILT(); }

void UIPetQualifiers::onDestroy() { NOT_BUILT(); }

void UIPetQualifiers::OnMyBattleClick() { NOT_BUILT(); }

void UIPetQualifiers::OnInfoClick() { NOT_BUILT(); }

void UIPetQualifiers::OnCloseClick() { NOT_BUILT(); }

}  // namespace QelPet
