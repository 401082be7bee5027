/*
 * Fills the pop-up of the player's own pairing and keeps its buttons in step with the season and
 * the attacks left. Init stores the data and draws it once; after a purchase the bracket view
 * calls RefreshView again.
 */
#include "modes/championship_screens/UIPopupMyBattleView.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/PlayerPosition.h"
#include "ui/windows/QuvUIUtility.h"

namespace Championship {

using Conf::LangMappingKeys;

DESCRIBE(UIPopupMyBattleView, UIPopupBaseBattleView) { PARTS(txtLeftTime, btnMap, btnStartBattle); }

void UIPopupMyBattleView::Init(const PositionPtr& winnerData, const PositionPtr& loserData,
                               const std::shared_ptr<SeasonInfo>& season,
                               const ReplayDlg& replayDlg) {
  BaseInit(winnerData, loserData, replayDlg);
  // RefreshView reads the season, so it must be stored first.
  mSeason = season;
  RefreshView();
}

void UIPopupMyBattleView::RefreshView() {
  // Both sides are compared before the base draws, since its rows ask HasAdvantage. The opponent
  // may be missing, the player may not.
  mWinnerData->CheckAdvantage(mLoserData.get());
  if (mLoserData) mLoserData->CheckAdvantage(mWinnerData.get());
  UIPopupBaseBattleView::RefreshView();

  const PlayerPosition& own = *mWinnerData;
  const bool preparing = mSeason->status == static_cast<int>(SeasonStatusSk::Prepare);
  // The map button and the battle button are never visible together, and pet battles have no map
  // button even while preparing.
  btnMap->active(preparing && !ChampionshipManager::Current()->IsPetBattle());
  btnStartBattle->active(!preparing);
  txtLeftTime->node().parent()->active(!preparing);

  const int left = mSeason->challenge_times + own.buy_challenge_times - own.challenge_times;
  const bool canBuy = own.buy_challenge_times < mSeason->buy_challenge_times;
  txtLeftTime->text(std::to_string(left));
  // With attacks left the button starts a battle. With none left it shows the price while fewer
  // than the season's limit were bought, and after that only the notice that it is enough.
  const std::string caption =
      left > 0 ? LangMappingKeys::Championship_StartBattle()
      : canBuy ? LangMappingKeys::RT_DIAMOND() + " " + std::to_string(own.buy_challenge_price)
               : LangMappingKeys::Pvp_Enough();
  QuvUIUtility::AutoSetLabel(btnStartBattle.get(), "txtName", caption);
  // The background goes away when the button can neither start a battle nor sell an attack.
  QuvUIUtility::SetUiGameObject(btnStartBattle.get(), "Background", left > 0 || canBuy);
}

}  // namespace Championship
