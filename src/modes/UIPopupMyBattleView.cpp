/*
 * Describes the pop-up for the player's own battle, adding a time label and two buttons to the
 * base parts.
 */
#include "modes/UIPopupMyBattleView.h"

namespace Championship {

DESCRIBE(UIPopupMyBattleView, UIPopupBaseBattleView) { PARTS(txtLeftTime, btnMap, btnStartBattle); }

// Takes a season before the callback, which UIPopupBattleLogView::Init does not, so the two calls
// are not interchangeable.
void UIPopupMyBattleView::Init(const PositionPtr& /*winnerData*/, const PositionPtr& /*loserData*/,
                               const std::shared_ptr<SeasonInfo>& /*season*/,
                               const ReplayDlg& /*replayDlg*/) {
  NOT_BUILT();
}

void UIPopupMyBattleView::RefreshView() { NOT_BUILT(); }

}  // namespace Championship
