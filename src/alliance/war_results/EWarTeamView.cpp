/*
 * Lists the rows of one alliance, as attacks or as defences depending on the tab. Init stores the
 * record and the page before it touches the tabs, because RefreshUI reads both to choose one of
 * four row lists and the card to draw it with.
 */
#include "alliance/war_results/EWarTeamView.h"

#include "alliance/war_results/BattleResultDetailData.h"
#include "alliance/war_results/EWarStatistics.h"
#include "alliance/war_results/EWarTeamAtkCard.h"
#include "alliance/war_results/EWarTeamDefCard.h"
#include "engine/object/Node.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Grid.h"
#include "ui/lists/InfiniteScrollView.h"

namespace EWar {

DESCRIBE(EWarTeamView, Component) {
  PARTS(pfbAtkCard, pfbDefCard, scrollView, ckTabs);
  // Init binds this handler by its name in a string, so a rename has to change both places.
  HANDLERS(OnCheckStateChanged);
}

void EWarTeamView::Init(const std::shared_ptr<EWarData::BattleResultDetailData>& dt,
                        EWarStatistics_TabPage page) {
  node().active(true);
  mData = dt;
  mPage = page;
  for (const Ref<CheckBox>& tab : ckTabs) tab->change = {this, "OnCheckStateChanged"};
  pfbAtkCard->node().active(false);
  pfbDefCard->node().active(false);
  if (!mGrid) mGrid = pfbAtkCard->node().parent()->get<Grid>();
  // A first tab that is checked already has no change to report, so the list is filled directly.
  // Otherwise checking it leads through OnCheckStateChanged to the same fill.
  if (ckTabs.empty() || ckTabs[0]->checked()) {
    mTabIdx = 0;
    RefreshUI();
  } else {
    ckTabs[0]->checked(true);
  }
}

void EWarTeamView::OnCheckStateChanged(bool bChecked) {
  const auto tab = std::ranges::find(ckTabs, Ref<CheckBox>(CheckBox::current()));
  // The tab that loses its check is ignored, so a switch fills the list once.
  if (!bChecked || tab == ckTabs.end()) return;
  mTabIdx = static_cast<int>(tab - ckTabs.begin());
  RefreshUI();
}

void EWarTeamView::RefreshUI() {
  if (!mData) return;
  // Only Warmyteam selects the own alliance; any other page value shows the opponents.
  const bool own = mPage == EWarStatistics_TabPage::Warmyteam;
  const auto fill = [&](const auto& rows, ZVTools::ScrollItem* card) {
    scrollView->InitData(std::vector<Value>(rows.begin(), rows.end()), card, nullptr);
  };
  if (mTabIdx == 0) {
    fill(own ? mData->my_union : mData->opp_union, pfbAtkCard.get());
  } else {
    fill(own ? mData->my_union_def : mData->opp_union_def, pfbDefCard.get());
  }
  if (mGrid) mGrid->layoutWanted = true;
}

}  // namespace EWar
