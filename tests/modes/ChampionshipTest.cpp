// The bracket of a championship shows who stands where, and the player's own pairing.
#include <gtest/gtest.h>

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/widgets/Label.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship/PlayerChampionManager.h"
#include "modes/championship_screens/UIChampionshipVs16.h"
#include "modes/championship_screens/UIChampionshipVs4.h"
#include "pets/collection/PlayerInfo.h"
#include "tests/api/Attack.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

using namespace Championship;

// The table pins down the order of rank: a win counts first, then the score, then the earlier
// time. In the first row the winner leads with 0 against 5 points and at time 9 against 1. A tie
// in everything gives no lead, and the last row shows that an is_win of 2 does not count as a win.
TEST(Championship, LeadersHaveWonOrScoredMoreOrWereFaster) {
  struct {
    int won, score, time, otherScore, otherTime;
    bool leads;
  } const cases[] = {{1, 0, 9, 5, 1, true},  {0, 6, 9, 5, 1, true},  {0, 5, 1, 5, 2, true},
                     {0, 5, 2, 5, 2, false}, {0, 4, 1, 5, 2, false}, {2, 4, 1, 5, 2, false}};
  for (const auto& one : cases) {
    // Both positions are new for each case, so the is_win of the other stays at its default and no
    // advantage is carried over.
    PlayerPosition own, other;
    own.is_win = one.won;
    own.score = one.score;
    own.completed_at = one.time;
    other.score = one.otherScore;
    other.completed_at = one.otherTime;
    own.CheckAdvantage(&other);
    EXPECT_EQ(own.HasAdvantage(), one.leads);
  }
}

TEST(Championship, TheBracketLeadsToTheOwnPairing) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/championship");
  game.name("Cato");
  PlayerChampionManager::Open();
  // The GUID is known once the game runs, so it goes into the text here. Both the position and the
  // pairing name the player by it.
  const std::string text = text::replace(R"({
    "season": {"round": 3, "status": 1, "title": "Games of Mars", "challenge_times": 2,
               "endTime": 1800009999},
    "positionList": [
      {"uid": "ME", "id": "3_1", "round": 3, "oppo_uid": "7", "is_win": -1, "star": 2},
      {"uid": "7", "id": "3_2", "round": 3, "oppo_uid": "ME", "is_win": -1, "star": 1}],
    "playerList": [{"uid": "ME", "nickname": "Cato"}, {"uid": "7", "nickname": "Varro"}]})",
                                         "ME", game.player().GUID);
  const auto board = VqJson::JsonDataReflector::Instance()
                         ->getCustomObjectFromJsonData<ChampionshipScoreBoardData>(
                             VqJson::RuntimeJSON::jsonDecode(text));
  const Ref<UIChampionshipVs16> bracket = UIChampionshipVsView::Open<UIChampionshipVs16>(board);
  ASSERT_TRUE(bracket);
  Driver::wait(0.5f);
  EXPECT_TRUE(Driver::sees("My battle"));
  // Round 3 of the season is shown under this name.
  EXPECT_EQ(bracket->txtDesc->text(), "Second round");
  Driver::click("btnMyBattle");
  Driver::wait(0.5f);
  EXPECT_TRUE(Driver::sees("btnStartBattle"));
}

TEST(Championship, WhoeverBeatsTheOpponentGoesOn) {
  const SampleData data;
  const std::string times = R"("prepare": 60, "battle": 900, "results": 240)";
  // The change comes before the server starts. Without the time to prepare, the battle is open at
  // once, and 900 leaves enough for the attack.
  data.change("championships.json", times, R"("prepare": 0, "battle": 900, "results": 30)");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/player");
  game.name("Cato");
  const auto open = [] {
    Driver::click("Games");
    Driver::wait(1);
    Driver::click("player_champion");
    Driver::wait(2);
  };
  open();
  Driver::click("My battle");
  Driver::wait(1);
  Driver::click("btnStartBattle");
  // An opponent has to be found and loaded first, hence the longer wait.
  Driver::waitFor("Attack!", 20);
  Driver::click("Attack!");
  attackWithTitans();
  Driver::waitFor("Shop", 20);
  data.change("championships.json", times, R"("prepare": 0, "battle": 1, "results": 0)");
  // The battle now takes 1 and the results 0, so a step of 2 lies beyond both.
  backend.moveClock(2);  // past that
  open();
  const auto first = ChampionshipManager::Current()->GetPlayerPosition("2_1");
  ASSERT_TRUE(first);
  EXPECT_EQ(first->uid, game.player().GUID);
  EXPECT_EQ(first->is_win, 1);
  // How many stars there are depends on how the attack went, so any number above none will do.
  EXPECT_GT(first->star, 0);
}
