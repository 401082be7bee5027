/*
 * Describes two views that mirror each other, one for a promotion and one for a demotion. Both
 * list the same six parts and the same confirm handler, and both are opened with an
 * UpwardsStateData.
 */
#include "alliance/UpwardsCongratulationViewUI.h"

DESCRIBE(UpwardsCongratulationViewUI, Component) {
  PARTS(texName, texBg, sprLadderIcon, txtUpwardsLv, txtBonusGold, txtBonusFood);
  HANDLERS(OnConfirmClick);
}

void UpwardsCongratulationViewUI::Open(const std::shared_ptr<UpwardsStateData>& /*upData*/) {
  NOT_BUILT();
}

void UpwardsCongratulationViewUI::Refresh() { NOT_BUILT(); }

void UpwardsCongratulationViewUI::Close() { NOT_BUILT(); }

void UpwardsCongratulationViewUI::OnConfirmClick() { NOT_BUILT(); }

void UpwardsCongratulationViewUI::SetGoldAndFood() { NOT_BUILT(); }

// Nothing is shared with UpwardsCongratulationViewUI except the names, so a part that is added or
// renamed in one list does not reach the other.
DESCRIBE(UpwardsDemotionViewUI, Component) {
  PARTS(texName, texBg, sprLadderIcon, txtUpwardsLv, txtBonusGold, txtBonusFood);
  HANDLERS(OnConfirmClick);
}

void UpwardsDemotionViewUI::Open(const std::shared_ptr<UpwardsStateData>& /*upData*/) {
  NOT_BUILT();
}

void UpwardsDemotionViewUI::Refresh() { NOT_BUILT(); }

void UpwardsDemotionViewUI::Close() { NOT_BUILT(); }

void UpwardsDemotionViewUI::OnConfirmClick() { NOT_BUILT(); }

void UpwardsDemotionViewUI::SetGoldAndFood() { NOT_BUILT(); }
