/*
 * Describes a screen with two teams, a result and rewards. OnFreeDataReceived takes the
 * UnionBattleFreeData as a plain callback, while OnClosedClick is the one registered handler.
 */
#include "alliance/EWarFree.h"

namespace EWar {

DESCRIBE(EWarFree, Component) {
  PARTS(myTeam, oppoTeam, uiResult, uiRewards);
  HANDLERS(OnClosedClick);
}

void EWarFree::Open(Node* /*root*/) { NOT_BUILT(); }

void EWarFree::OnClosedClick() { NOT_BUILT(); }

void EWarFree::onStart() { NOT_BUILT(); }

void EWarFree::OnFreeDataReceived(const std::shared_ptr<EWarData::UnionBattleFreeData>& /*dt*/) {
  NOT_BUILT();
}

void EWarFree::RefreshUI() { NOT_BUILT(); }

DESCRIBE(EWarFree::UITeamRef) { FIELDS(txtName, sprFlag); }

DESCRIBE(EWarFree::UIResultRef) { FIELDS(txtResult, txtStar, txtMyRate, txtOppoRate, txtDetail); }

}  // namespace EWar
