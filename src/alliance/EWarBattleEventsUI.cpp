/*
 * Describes the battle log list, with names and flags for both sides, the scores, and a scroll
 * view with a card prefab.
 */
#include "alliance/EWarBattleEventsUI.h"

namespace EWar {

DESCRIBE(EWarBattleEventsUI, Component) {
  PARTS(txtMyName, txtOppoName, sprMyFlag, sprOppoFlag, txtScores, scrollView, pfbLogCard);
  HANDLERS(OnReplayClick, OnLogCardCreated);
}

void EWarBattleEventsUI::Init(const std::shared_ptr<EWarData::BattleResultDetailData>& /*dt*/) {
  NOT_BUILT();
}

void EWarBattleEventsUI::OnReplayClick(const std::string& /*battle_id*/) { NOT_BUILT(); }

// The item arrives as the base ScrollItem, so it must be cast to EWarBattleLogCard before that
// card's own Init can be called.
void EWarBattleEventsUI::OnLogCardCreated(ZVTools::ScrollItem* /*item*/) { NOT_BUILT(); }

void EWarBattleEventsUI::OnReplayStarted() { NOT_BUILT(); }

}  // namespace EWar
