/*
 * Describes the battle log pop-up, adding two avatar parts to the winner and loser parts of its
 * base.
 */
#include "modes/UIPopupBattleLogView.h"

namespace Championship {

DESCRIBE(UIPopupBattleLogView, UIPopupBaseBattleView) { PARTS(winnerAvatar, loserAvatar); }

void UIPopupBattleLogView::Init(const PositionPtr& /*winnerData*/, const PositionPtr& /*loserData*/,
                                const ReplayDlg& /*dlg*/) {
  NOT_BUILT();
}

}  // namespace Championship
