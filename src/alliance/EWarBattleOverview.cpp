/*
 * Describes the battle overview panel, which takes the same BattleResultDetailData as
 * EWarBattleEventsUI. Its nested refs group labels for a team, the title and the result figures,
 * and of these the result ref alone has its own RefreshUI.
 */
#include "alliance/EWarBattleOverview.h"

namespace EWar {

DESCRIBE(EWarBattleOverview, Component) { PARTS(title, myTeam, oppoTeam); }

void EWarBattleOverview::Init(const std::shared_ptr<EWarData::BattleResultDetailData>& /*dt*/) {
  NOT_BUILT();
}

void EWarBattleOverview::RefreshUI() { NOT_BUILT(); }

DESCRIBE(EWarBattleOverview::UITeamRef) { FIELDS(txtName, sprFlag); }

DESCRIBE(EWarBattleOverview::UITitleRef) { FIELDS(myTeam, oppoTeam, txtScores); }

DESCRIBE(EWarBattleOverview::UIResultRef) {
  FIELDS(txtAll, txtWin, txtLost, txtLeft, txtStar3, txtStar2, txtStar1, txtPBattle, txtAvgRate,
         txtOptTime);
}

void EWarBattleOverview::UIResultRef::RefreshUI(const EWarData::TeamOverview& /*dt*/) {
  NOT_BUILT();
}

}  // namespace EWar
