/*
 * Describes EWarTeamView, a Component that names an attack card and a defence card among its
 * parts, along with one scroll view and the tabs.
 */
#include "alliance/EWarTeamView.h"

namespace EWar {

DESCRIBE(EWarTeamView, Component) {
  PARTS(pfbAtkCard, pfbDefCard, scrollView, ckTabs);
  HANDLERS(OnCheckStateChanged);
}

void EWarTeamView::Init(const std::shared_ptr<EWarData::BattleResultDetailData>& /*dt*/,
                        EWarStatistics_TabPage /*page*/) {
  NOT_BUILT();
}

void EWarTeamView::OnCheckStateChanged(bool /*bChecked*/) { NOT_BUILT(); }

void EWarTeamView::RefreshUI() { NOT_BUILT(); }

}  // namespace EWar
