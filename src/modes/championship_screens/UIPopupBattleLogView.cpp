/*
 * Fills the pop-up for any pairing of the bracket and decides whether its result may be shown yet.
 * Init must be given both positions, as it reads them without a check.
 */
#include "modes/championship_screens/UIPopupBattleLogView.h"

#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/PlayerPosition.h"

namespace Championship {

DESCRIBE(UIPopupBattleLogView, UIPopupBaseBattleView) { PARTS(winnerAvatar, loserAvatar); }

void UIPopupBattleLogView::Init(const PositionPtr& winnerData, const PositionPtr& loserData,
                                const ReplayDlg& dlg) {
  BaseInit(winnerData, loserData, dlg);
  RefreshView();
  constexpr int gaveUp = static_cast<int>(BattleResultSk::GiveUp);
  const auto& season = ChampionshipManager::Current()->Season();
  // False only if both sides gave up, in which case there is no result to show.
  const bool fought = winnerData->is_win != gaveUp || loserData->is_win != gaveUp;
  // A pairing of round 3 is over once the season stands at round 4. Without a season it counts as
  // not over.
  const bool over = season && winnerData->round != season->round;
  winnerAvatar.Show(winnerData, fought && over);
  loserAvatar.Show(loserData, fought && over);
}

}  // namespace Championship
