// The player's own pairing: the attacks that are left, and the way to his base's layout or into the
// battle.
#pragma once

#include "modes/championship_screens/UIPopupBaseBattleView.h"

namespace Championship {

struct SeasonInfo;

class UIPopupMyBattleView : public UIPopupBaseBattleView {
 public:
  static constexpr const char* UIResName = "UIPopupMyBattleView";
  static constexpr const char* UIPetChampionResName = "UIPetChampionMyBattleView";

  Ref<Label> txtLeftTime;  // attacks
  Ref<Node> btnMap, btnStartBattle;

  void Init(const PositionPtr& winnerData, const PositionPtr& loserData,
            const std::shared_ptr<SeasonInfo>& season, const ReplayDlg& replayDlg);
  void RefreshView() override;

 private:
  std::shared_ptr<SeasonInfo> mSeason;
  DESCRIBED(UIPopupMyBattleView)
};

}  // namespace Championship
