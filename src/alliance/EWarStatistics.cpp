/*
 * Describes EWarStatistics, a Component, with its parts and two handlers, and gives names to the
 * values of its two enums, TabPage and TabRecord. EWarUIController::DoEntrance calls Open with idx
 * -1 and uiZ 0 when the calendar state is "statistics".
 */
#include "alliance/EWarStatistics.h"

namespace EWar {

DESCRIBE_ENUM(EWarStatistics_TabPage) { MEMBERS(Overview, Warevent, Warmyteam, Waroppoteam); }

DESCRIBE(EWarStatistics, Component) {
  PARTS(ckTabs, uiOverview, uiEvents, uiTeamView, goLoading);
  HANDLERS(OnClosedClick, OnCheckBoxChanged);
}

void EWarStatistics::Open(Node* /*root*/, int /*idx*/, float /*uiZ*/) { NOT_BUILT(); }

void EWarStatistics::ForceClose() { NOT_BUILT(); }

void EWarStatistics::OnClosedClick() { NOT_BUILT(); }

void EWarStatistics::OnCheckBoxChanged(bool /*bChecked*/) { NOT_BUILT(); }

void EWarStatistics::onStart() { NOT_BUILT(); }

void EWarStatistics::onDestroy() { NOT_BUILT(); }

void EWarStatistics::OnRecordReceived(
    const std::shared_ptr<EWarData::BattleResultDetailData>& /*dt*/) {
  NOT_BUILT();
}

// TabRecord is nested in the class, so it has to be named through EWarStatistics, unlike
// EWarStatistics_TabPage above.
DESCRIBE_ENUM(EWarStatistics::TabRecord) { MEMBERS(all, count, war_events, my_union, opp_union); }

}  // namespace EWar
