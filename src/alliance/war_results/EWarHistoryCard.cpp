/*
 * Draws one past war in the history list and opens its statistics on request. Init keeps the
 * result and RefreshUI fills both teams, the score and the colour of the outcome from it. The
 * small rewards panel at the end only opens and closes itself.
 */
#include "alliance/war_results/EWarHistoryCard.h"

#include "alliance/war/EWarTexts.h"
#include "alliance/war/UnionWarData.h"
#include "alliance/war_results/EWarStatistics.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/scenes/QuvGameManager.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarHistoryCard, Component) {
  PARTS(myTeam, oppoTeam, txtTime, txtVs, btnDetails, sprBg, winColor, drawColor, loseColor);
  HANDLERS(OnDetailsClick);
}

void EWarHistoryCard::Init(const std::shared_ptr<EWarData::UnionBattleResultData>& dt) {
  mData = dt;
  RefreshUI();
}

void EWarHistoryCard::RefreshUI() {
  if (!mData) return;
  EWarTexts::ShowTeam(*myTeam.txtName, *myTeam.sprFlag, mData->my_union);
  EWarTexts::ShowTeam(*oppoTeam.txtName, *oppoTeam.sprFlag, mData->opp_union);
  myTeam.txtStar->text(std::to_string(mData->all_win_star));
  oppoTeam.txtStar->text(std::to_string(mData->opp_win_star));
  txtVs->text(fmt::format("{} vs {}", mData->join_member_num, mData->opp_member_num));
  // The details button appears only for a war with a record to open.
  btnDetails->active(mData->have_record > 0);
  // Only the sign of is_win counts, seen from the player's side. At -1 the card gets loseColor and
  // the broken mark goes on myTeam; at 1 it gets winColor and the mark goes on oppoTeam; at 0 it
  // gets drawColor and neither mark shows.
  sprBg->color = mData->is_win == 0 ? drawColor : mData->is_win < 0 ? loseColor : winColor;
  myTeam.sprBroken->node().active(mData->is_win < 0);
  oppoTeam.sprBroken->node().active(mData->is_win > 0);
  txtTime->text(QELUtility::ConvertUnixTimestamp(mData->time));
}

void EWarHistoryCard::OnDetailsClick() {
  constexpr float inFront = -200;
  QuvGameManager& game = *QuvGameManager::instance();
  // The index is read before the window is closed, so nothing here touches the card after that
  // call.
  EWarStatistics::Open(screenLayer(), mData->index, inFront);
  game.empireAndRankUI->OnCloseClick();
}

DESCRIBE(EWarHistoryCard::UITeamRef) { FIELDS(sprBroken, sprFlag, txtName, txtStar); }

DESCRIBE(EWarRewardsInfo, Component) { HANDLERS(OnOKClick); }

void EWarRewardsInfo::Open(Node* tRoot) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbRewardsInfo.get(), tRoot);
}

void EWarRewardsInfo::OnOKClick() { node().destroy(); }

}  // namespace EWar
