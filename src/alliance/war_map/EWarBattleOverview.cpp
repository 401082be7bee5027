/*
 * Fills a panel that compares the two sides of one war from a single shared record. Init keeps the
 * record and draws at once, and RefreshUI can be called again to draw from the same record. The
 * header takes names, flags and stars from result_summary, while the two columns take their
 * numbers from count through one routine that serves both sides.
 */
#include "alliance/war_map/EWarBattleOverview.h"

#include "alliance/war/EWarTexts.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

namespace EWar {

DESCRIBE(EWarBattleOverview, Component) { PARTS(title, myTeam, oppoTeam); }

void EWarBattleOverview::Init(const std::shared_ptr<EWarData::BattleResultDetailData>& dt) {
  mData = dt;
  RefreshUI();
}

void EWarBattleOverview::RefreshUI() {
  // Without a record nothing is touched, not even the node's active state, so a hidden panel stays
  // hidden.
  if (!mData) return;
  node().active(true);
  const EWarData::UnionBattleResultData& war = mData->result_summary;
  EWarTexts::ShowTeam(*title.myTeam.txtName, *title.myTeam.sprFlag, war.my_union);
  EWarTexts::ShowTeam(*title.oppoTeam.txtName, *title.oppoTeam.sprFlag, war.opp_union);
  // The own stars stand first: 12 against 9 reads "12-9".
  title.txtScores->text(fmt::format("{}-{}", war.all_win_star, war.opp_win_star));
  myTeam.RefreshUI(mData->count.my_union);
  oppoTeam.RefreshUI(mData->count.opp_union);
}

DESCRIBE(EWarBattleOverview::UITeamRef) { FIELDS(txtName, sprFlag); }

DESCRIBE(EWarBattleOverview::UITitleRef) { FIELDS(myTeam, oppoTeam, txtScores); }

DESCRIBE(EWarBattleOverview::UIResultRef) {
  FIELDS(txtAll, txtWin, txtLost, txtLeft, txtStar3, txtStar2, txtStar1, txtPBattle, txtAvgRate,
         txtOptTime);
}

void EWarBattleOverview::UIResultRef::RefreshUI(const EWarData::TeamOverview& dt) {
  txtAll->text(std::to_string(dt.all_use_attacks));
  txtWin->text(std::to_string(dt.win_attacks));
  txtLost->text(std::to_string(dt.lost_attacks));
  txtLeft->text(std::to_string(dt.left_attacks));
  txtStar3->text(std::to_string(dt.star3));
  txtStar2->text(std::to_string(dt.star2));
  txtStar1->text(std::to_string(dt.star1));
  txtPBattle->text(dt.star_p_battle);
  txtAvgRate->text(dt.avg_rate + "%");
  // This stays last, because the return skips whatever follows it for a column that lacks the
  // label.
  if (!txtOptTime) return;
  txtOptTime->text(std::to_string(dt.all_battle_length) + Conf::LangMappingKeys::HM_SECOND());
}

}  // namespace EWar
