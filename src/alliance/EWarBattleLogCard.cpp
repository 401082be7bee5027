/*
 * Describes one row of the battle log, a ScrollItem with a player side, an opponent side and a
 * replay button.
 */
#include "alliance/EWarBattleLogCard.h"

namespace EWar {

DESCRIBE(EWarBattleLogCard, ZVTools::ScrollItem) {
  PARTS(uiPlayer, uiOppo, btnReplay);
  HANDLERS(OnReplayClick);
}

void EWarBattleLogCard::Init(const Value& /*dt*/, int /*idx*/) { NOT_BUILT(); }

void EWarBattleLogCard::OnReplayClick() { NOT_BUILT(); }

void EWarBattleLogCard::RefreshUI() { NOT_BUILT(); }

DESCRIBE(EWarBattleLogCard::UIPlayerRef) { FIELDS(sprResult, sprFlag, txtName, txtRate, stars); }

// The player data comes as a raw const pointer that carries no ownership, so its owner must keep
// it alive for the call.
void EWarBattleLogCard::UIPlayerRef::RefreshUI(bool /*isAtk*/, const std::string& /*rate*/,
                                               int /*star*/,
                                               const EWarData::BattlePlayerData* /*player*/) {
  NOT_BUILT();
}

}  // namespace EWar
