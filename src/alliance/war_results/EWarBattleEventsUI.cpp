/*
 * Fills the page of battles from a war record and starts replays from it. Init shows both teams
 * and the score, then hands the battles to the scroll view, which reports each card to
 * OnLogCardCreated. There the card gets OnReplayClick as its delegate, so a click travels from the
 * card through this page to EWarReplayManager.
 */
#include "alliance/war_results/EWarBattleEventsUI.h"

#include "alliance/war/EWarTexts.h"
#include "alliance/war_map/EWarBattleMap.h"
#include "alliance/war_map/EWarReplayManager.h"
#include "alliance/war_results/BattleResultDetailData.h"
#include "alliance/war_results/EWarBattleLogCard.h"
#include "alliance/war_results/EWarStatistics.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "ui/lists/InfiniteScrollView.h"

namespace EWar {

DESCRIBE(EWarBattleEventsUI, Component) {
  PARTS(txtMyName, txtOppoName, sprMyFlag, sprOppoFlag, txtScores, scrollView, pfbLogCard);
  HANDLERS(OnReplayClick, OnLogCardCreated);
}

void EWarBattleEventsUI::Init(const std::shared_ptr<EWarData::BattleResultDetailData>& dt) {
  if (!dt) return;
  node().active(true);
  const EWarData::UnionBattleResultData& war = dt->result_summary;
  EWarTexts::ShowTeam(*txtMyName, *sprMyFlag, war.my_union);
  EWarTexts::ShowTeam(*txtOppoName, *sprOppoFlag, war.opp_union);
  txtScores->text(fmt::format("{}-{}", war.all_win_star, war.opp_win_star));
  // Each battle is wrapped as a shared_ptr to OneBattleData, the very type that
  // EWarBattleLogCard::Init takes out again; the two must change together.
  scrollView->InitData(std::vector<Value>(dt->war_events.begin(), dt->war_events.end()),
                       pfbLogCard.get(), {this, &EWarBattleEventsUI::OnLogCardCreated});
}

void EWarBattleEventsUI::OnReplayClick(const std::string& battle_id) {
  EWarReplayManager::Instance()->StartReplay(battle_id,
                                             {this, &EWarBattleEventsUI::OnReplayStarted});
}

void EWarBattleEventsUI::OnLogCardCreated(ZVTools::ScrollItem* item) {
  // The view hands over its base type, and an item of another kind is passed over.
  if (auto* const card = dynamic_cast<EWarBattleLogCard*>(item)) {
    card->SetDlg({this, &EWarBattleEventsUI::OnReplayClick});
  }
}

void EWarBattleEventsUI::OnReplayStarted() {
  // Runs as the callback of StartReplay and not at the click, so the statistics and the map stay
  // open until then.
  EWarStatistics::ForceClose();
  EWarBattleMap::ForceClose();
}

}  // namespace EWar
