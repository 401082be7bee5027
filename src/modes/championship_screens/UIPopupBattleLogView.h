// A pairing of any two players in the bracket.
#pragma once

#include "modes/championship_screens/UIPopupBaseBattleView.h"

namespace Championship {

class UIPopupBattleLogView : public UIPopupBaseBattleView {
 public:
  static constexpr const char* UIResName = "UIPopupBattleLogView";
  static constexpr const char* UIPetChampionResName = "UIPetChampionBattleLogView";

  UIBaseAvatarRef winnerAvatar, loserAvatar;

  void Init(const PositionPtr& winnerData, const PositionPtr& loserData, const ReplayDlg& dlg);
  DESCRIBED(UIPopupBattleLogView)
};

}  // namespace Championship
