/*
 * Describes EWarTeamDefCard, a ZVTools::ScrollItem whose Init has the same parameters as that of
 * EWarTeamAtkCard.
 */
#include "alliance/EWarTeamDefCard.h"

namespace EWar {

DESCRIBE(EWarTeamDefCard, ZVTools::ScrollItem) { PARTS(uiPlayer, uiDefence); }

void EWarTeamDefCard::Init(const Value& /*dt*/, int /*idx*/) { NOT_BUILT(); }

void EWarTeamDefCard::RefreshUI() { NOT_BUILT(); }

// A separate type from EWarTeamAtkCard::UIPlayerRef, which has the extra field attacks.
DESCRIBE(EWarTeamDefCard::UIPlayerRef) { FIELDS(txtOrder, txtLevel, txtName, txtJob); }

DESCRIBE(EWarTeamDefCard::UIDefenceRef) {
  FIELDS(txtName, txtJob, txtRate, txtResult, txtCount, stars);
}

}  // namespace EWar
