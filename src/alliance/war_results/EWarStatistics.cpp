/*
 * Loads the record of one war and shows it on tabbed pages. Open stores the window and its war
 * index, onStart requests the record, and OnRecordReceived shows the page of the checked tab. From
 * then on a tab change only swaps pages over the same record.
 */
#include "alliance/war_results/EWarStatistics.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war_map/EWarBattleOverview.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "alliance/war_results/EWarBattleEventsUI.h"
#include "alliance/war_results/EWarTeamView.h"
#include "engine/object/Node.h"
#include "engine/widgets/CheckBox.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE_ENUM(EWarStatistics_TabPage) { MEMBERS(Overview, Warevent, Warmyteam, Waroppoteam); }

DESCRIBE(EWarStatistics, Component) {
  PARTS(ckTabs, uiOverview, uiEvents, uiTeamView, goLoading);
  HANDLERS(OnClosedClick, OnCheckBoxChanged);
}

// The index has to be set before onStart runs, because the request is made there with mIdx. The
// window is remembered so that ForceClose can find it.
void EWarStatistics::Open(Node* root, int idx, float uiZ) {
  *live<EWarStatistics> = QuvUIUtility::CreateInstance(
      PrefabAssets::Instance()->ewarPfbs.pfbStatistics.get(), root, {0, 0, uiZ});
  (*live<EWarStatistics>)->SetRecordIndex(idx);
}

void EWarStatistics::ForceClose() {
  if (*live<EWarStatistics>) (*live<EWarStatistics>)->node().destroy();
}

void EWarStatistics::onStart() {
  for (const Ref<CheckBox>& tab : ckTabs) {
    tab->changed += {this, &EWarStatistics::OnCheckBoxChanged};
  }
  goLoading->active(true);
  // Asks for the whole record at once, so no page needs a request of its own.
  EWarDataManager::Instance()->LoadEWarStatisticsData({this, &EWarStatistics::OnRecordReceived},
                                                      "all", mIdx);
}

void EWarStatistics::OnRecordReceived(const std::shared_ptr<EWarData::BattleResultDetailData>& dt) {
  mData = dt;
  goLoading->active(false);
  const auto chosen = std::ranges::find_if(ckTabs, [](const auto& tab) { return tab->checked(); });
  // The place in ckTabs is cast to the page, so the tabs must stand in the order of TabPage: the
  // tab at index 1 gives TabPage(1). With none checked, the overview is shown.
  ShowPage(chosen == ckTabs.end() ? TabPage::Overview : TabPage(chosen - ckTabs.begin()));
}

void EWarStatistics::OnCheckBoxChanged(bool bChecked) {
  const auto tab = std::ranges::find(ckTabs, Ref<CheckBox>(CheckBox::current()));
  // A tab that loses its check also reports here and is ignored; the newly checked one chooses the
  // page.
  if (bChecked && tab != ckTabs.end()) ShowPage(TabPage(tab - ckTabs.begin()));
}

void EWarStatistics::ShowPage(TabPage page) {
  uiOverview->node().active(false);
  uiEvents->node().active(false);
  uiTeamView->node().active(false);
  // A tab clicked before the record arrives hides all pages and stops here; OnRecordReceived then
  // looks up the checked tab.
  if (!mData) return;
  if (page == TabPage::Overview) return uiOverview->Init(mData);
  if (page == TabPage::Warevent) return uiEvents->Init(mData);
  // Both team tabs share one view, which learns from page whose team to show.
  uiTeamView->Init(mData, page);
}

void EWarStatistics::OnClosedClick() {
  for (const Ref<CheckBox>& tab : ckTabs) {
    tab->changed -= {this, &EWarStatistics::OnCheckBoxChanged};
  }
  node().destroy();
}

DESCRIBE_ENUM(EWarStatistics::TabRecord) { MEMBERS(all, count, war_events, my_union, opp_union); }

}  // namespace EWar
