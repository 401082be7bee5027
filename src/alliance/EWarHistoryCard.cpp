/*
 * Describes two components: a history card for one UnionBattleResultData, with a separate colour
 * part for win, draw and loss, and a rewards dialog whose one registered handler is OnOKClick.
 */
#include "alliance/EWarHistoryCard.h"

namespace EWar {

DESCRIBE(EWarHistoryCard, Component) {
  PARTS(myTeam, oppoTeam, txtTime, txtVs, btnDetails, sprBg, winColor, drawColor, loseColor);
  HANDLERS(OnDetailsClick);
}

void EWarHistoryCard::Init(const std::shared_ptr<EWarData::UnionBattleResultData>& /*dt*/) {
  NOT_BUILT();
}

void EWarHistoryCard::RefreshUI() { NOT_BUILT(); }

void EWarHistoryCard::OnDetailsClick() { NOT_BUILT(); }

DESCRIBE(EWarHistoryCard::UITeamRef) { FIELDS(sprBroken, sprFlag, txtName, txtStar); }

DESCRIBE(EWarRewardsInfo, Component) { HANDLERS(OnOKClick); }

void EWarRewardsInfo::Open(Node* /*tRoot*/) { NOT_BUILT(); }

void EWarRewardsInfo::OnOKClick() { NOT_BUILT(); }

}  // namespace EWar
