/*
 * Shows how a finished war ended. Open puts the window under a given node; once it starts, it asks
 * the data manager for the result and waits. The reply is kept and then fills both teams, the
 * outcome, stars, rates and resources in one go. Until then the labels hold what the prefab gave
 * them.
 */
#include "alliance/war/EWarFree.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarTexts.h"
#include "alliance/war/UnionWarData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarFree, Component) {
  PARTS(myTeam, oppoTeam, uiResult, uiRewards);
  HANDLERS(OnClosedClick);
}

void EWarFree::Open(Node* root) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbFree.get(), root);
}

void EWarFree::OnClosedClick() { node().destroy(); }

void EWarFree::onStart() {
  EWarDataManager::Instance()->LoadEWarFreeData({this, &EWarFree::OnFreeDataReceived});
}

void EWarFree::OnFreeDataReceived(const std::shared_ptr<EWarData::UnionBattleFreeData>& dt) {
  mData = dt;
  RefreshUI();
}

void EWarFree::RefreshUI() {
  if (!mData) return;
  // An error code ends the refresh here, so the result and rewards of a refused reply are never
  // read.
  if (mData->code != 0) return SnsGlobal::instance()->PopupUnkowError(mData->code);
  const EWarData::UnionBattleResultData& war = mData->result_summary;
  EWarTexts::ShowTeam(*myTeam.txtName, *myTeam.sprFlag, war.my_union);
  EWarTexts::ShowTeam(*oppoTeam.txtName, *oppoTeam.sprFlag, war.opp_union);
  // The sign decides: 0 is a draw, -1 a defeat, 1 a victory.
  uiResult.txtResult->text(Conf::LangMappingKeys::GetString(war.is_win == 0  ? "IRT_Draw"
                                                            : war.is_win < 0 ? "IRT_DEFEAT"
                                                                             : "IRT_VICTORY"));
  // The player's side comes first: 12 stars against 9 read "12-9".
  uiResult.txtStar->text(fmt::format("{}-{}", war.all_win_star, war.opp_win_star));
  uiResult.txtMyRate->text(war.all_win_rate + "%");
  uiResult.txtOppoRate->text(war.opp_win_rate + "%");
  const EWarData::UnionRewards& won = mData->all_reward;
  EWarTexts::ShowResources(uiRewards, won.gold, won.oil, won.iron);
  // Without a session only the mail refresh is left out; the result is already on the screen.
  if (SnsGameManager* const session = SnsGameManager::instance()) {
    session->UpdateAllMails();  // one of them brings the player's share
  }
}

DESCRIBE(EWarFree::UITeamRef) { FIELDS(txtName, sprFlag); }

DESCRIBE(EWarFree::UIResultRef) { FIELDS(txtResult, txtStar, txtMyRate, txtOppoRate, txtDetail); }

}  // namespace EWar
