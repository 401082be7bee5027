/*
 * Describes EWarTeamAtkCard, a ZVTools::ScrollItem, and the two plain structs nested in it.
 * Components list PARTS and name a base; the nested structs list FIELDS and have none.
 */
#include "alliance/EWarTeamAtkCard.h"

namespace EWar {

DESCRIBE(EWarTeamAtkCard, ZVTools::ScrollItem) { PARTS(uiPlayer, txtStar); }

void EWarTeamAtkCard::Init(const Value& /*dt*/, int /*idx*/) { NOT_BUILT(); }

void EWarTeamAtkCard::RefreshUI() { NOT_BUILT(); }

DESCRIBE(EWarTeamAtkCard::UIAttackRef) { FIELDS(txtName, txtMult, txtTime, stars); }

// Takes a raw const pointer, so the call passes no ownership and the record must outlive it.
void EWarTeamAtkCard::UIAttackRef::RefreshUI(const EWarData::BattleDefBaseData* /*dt*/) {
  NOT_BUILT();
}

DESCRIBE(EWarTeamAtkCard::UIPlayerRef) { FIELDS(txtOrder, txtLevel, txtName, txtJob, attacks); }

}  // namespace EWar
