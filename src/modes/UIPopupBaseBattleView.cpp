/*
 * Describes the base of the two battle pop-ups, UIPopupBattleLogView and UIPopupMyBattleView,
 * along with two nested helpers that each show one player position.
 */
#include "modes/UIPopupBaseBattleView.h"

namespace Championship {

DESCRIBE(UIPopupBaseBattleView, Component) {
  PARTS(winner, loser);
  HANDLERS(OnCloseClick);
}

void UIPopupBaseBattleView::RefreshView() { NOT_BUILT(); }

void UIPopupBaseBattleView::OnCloseClick() { NOT_BUILT(); }

void UIPopupBaseBattleView::onDestroy() { NOT_BUILT(); }

// The derived pop-ups have their own Init with differing parameters; this one takes just the two
// positions and the replay callback that both have in common.
void UIPopupBaseBattleView::BaseInit(const PositionPtr& /*winnerData*/,
                                     const PositionPtr& /*loserData*/, const ReplayDlg& /*dlg*/) {
  NOT_BUILT();
}

// The result is a base pointer, so a caller that needs a derived pop-up has to cast it, and the
// pointer does not keep the view alive.
UIPopupBaseBattleView* UIPopupBaseBattleView::Open(const Type& /*type*/, Node* /*uiRoot*/,
                                                   const std::string& /*resName*/) {
  NOT_BUILT();
}

UIPopupBaseBattleView* UIPopupBaseBattleView::Current() { NOT_BUILT(); }

DESCRIBE(UIPopupBaseBattleView::UIBattlePlayer) {
  FIELDS(txtName, txtStar, txtScore, txtPercent, txtUseTime, txtBattleTime, sprAdvantage, btnReplay,
         avatar);
}

// Takes a ReplayDlg, where UIBaseAvatarRef::Show takes a showResult flag; of the two helpers, this
// one lists a btnReplay field.
void UIPopupBaseBattleView::UIBattlePlayer::Show(const PositionPtr& /*dt*/,
                                                 const ReplayDlg& /*dlg*/) {
  NOT_BUILT();
}

DESCRIBE(UIPopupBaseBattleView::UIBaseAvatarRef) { FIELDS(avatar, txtName, lblResult); }

void UIPopupBaseBattleView::UIBaseAvatarRef::Show(const PositionPtr& /*dt*/, bool /*showResult*/) {
  NOT_BUILT();
}

}  // namespace Championship
