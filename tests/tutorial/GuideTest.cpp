// A guide leads with an arrow from button to button, and ends when the player goes elsewhere.
// Missions have one each, and a reward.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "game/player/PlayerData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/RecAchArrowRoot.h"

// Follows one guide to its end and breaks off a second. The arrow on the screen and IsGuilding are
// checked separately, since both have to end.
TEST(Guide, LeadsToAGoldMineAndLetsGo) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/guide");
  game.name("Cato");
  // Asks for the arrow at each call, so the answer is that of the moment and not of the start of
  // the test.
  const auto points = [] { return RecAchArrowRoot::sInstance()->node().active(); };

  constexpr int mine = 1;              // the recommended achievement of that number
  // No frame passes between the two starts. That the second one won shows in the path below, which
  // leads to the gold mine.
  RecAchArrowRoot::StartIntros("Q3");  // to a farm: the next one takes its place
  RecAchArrowRoot::StartGuild(mine);
  Driver::wait(0.5f);
  ASSERT_TRUE(points());
  for (const char* const next : {"Shop", "Resources", "BID_GoldMine", "Confirm"}) {
    Driver::click(next);
    Driver::wait(1);
    // The arrow has to be there after each click but the last. The std::string makes this a
    // comparison of text; two plain literals would be compared by address.
    EXPECT_EQ(points(), next != std::string("Confirm")) << next;
  }
  EXPECT_FALSE(RecAchArrowRoot::IsGuilding());

  // A guide that has run to its end can be started again under the same number.
  RecAchArrowRoot::StartGuild(mine);
  Driver::wait(0.5f);
  EXPECT_TRUE(points());
  // Options is not on the way to the mine, so this click has to end the guide.
  Driver::click("Options");
  Driver::wait(0.5f);
  EXPECT_FALSE(points());
  EXPECT_FALSE(RecAchArrowRoot::IsGuilding());
}

// Unlike the way to the gold mine, this one is over as soon as the card is clicked, without a
// Confirm.
TEST(Guide, ToAHutEndsAtItsCard) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/hut");
  game.name("Cato");
  RecAchArrowRoot::StartGuild(RecAchArrowRoot::cRecAchHut);
  Driver::wait(0.5f);
  for (const char* const next : {"Shop", "Resources", "BID_Hut"}) {
    // Checked before each click, so the guide is known to be running still when the card is
    // reached.
    EXPECT_TRUE(RecAchArrowRoot::IsGuilding()) << next;
    Driver::click(next);
    // After the card there is no wait: the guide has to be over by the time the click returns.
    if (next != std::string("BID_Hut")) Driver::wait(1);
  }
  EXPECT_FALSE(RecAchArrowRoot::IsGuilding());
}

TEST(Guide, ToTheCavesOfHeroesComesOnceAfterTheCampaign) {
  const SampleData data;
  // Gives each new player one star in this stage before the backend starts, so that the campaign
  // counts as done from his first visit on.
  data.change("new_player.json", R"("level_data": [])",
              R"("level_data": [{"id": "Stage5_S4M10_2", "star": 1}])");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/caves");
  game.name("Cato");
  Driver::click("Attack");
  // The first click on Attack starts the guide by itself; no StartGuild is called in this test.
  EXPECT_TRUE(RecAchArrowRoot::IsGuilding());
  Driver::wait(1);
  Driver::click("btnHeroDungeon");
  Driver::wait(1);
  EXPECT_FALSE(RecAchArrowRoot::IsGuilding());
  // Two windows lie over the village by now, and both have to go before Attack can be clicked
  // again. That second click must not bring the guide back.
  Driver::click("X");
  Driver::wait(1);
  Driver::click("X");
  Driver::wait(1);
  Driver::click("Attack");
  EXPECT_FALSE(RecAchArrowRoot::IsGuilding());
}

// Plays one mission from its button to its reward, then opens the game anew to see that the reward
// was kept.
TEST(Mission, LeadsToItsGoalAndPaysOnce) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/mission";
  int gold = 0;
  {
    // This game ends with the block, so the next one on the same folder has to get the gold from
    // what was saved.
    const RunningGame game(backend, folder);
    game.name("Cato");
    EXPECT_TRUE(Driver::sees("[Main] Build a gold mine (0/1)"));
    for (const char* const next :
         {"Missions", "Go", "Shop", "Resources", "BID_GoldMine", "Confirm"}) {
      Driver::click(next);
      Driver::wait(1);
    }
    Driver::waitFor("[Main] Build a gold mine (1/1)", 30);
    // Read after the mine is built and before the reward is claimed, so the difference is the 200
    // of the reward alone, whatever the mine cost.
    gold = game.player().GetGold();
    Driver::click("[Main] Build a gold mine (1/1)");
    Driver::wait(1);
    Driver::click("Claim");
    Driver::wait(2);
    EXPECT_EQ(game.player().GetGold(), gold + 200);
  }
  const RunningGame game(backend, folder);
  // The same sum after a restart shows two things: the reward was not lost, and it was not paid a
  // second time.
  EXPECT_EQ(game.player().GetGold(), gold + 200);
  EXPECT_TRUE(Driver::sees("[Main] Build a farm (0/1)"));
}

// Puts two hourglasses in the place of the 200 gold in the table and plays the same mission for
// them.
TEST(Mission, MayPayItems) {
  const SampleData data;
  data.change("tables/cnf_client_tutorials.json",
              R"("reward_icon_1": "IconGold", "reward_num_1": 200, "reward_icon_2": "IconDiamond")",
              R"("reward_icon_1": "Hourglass", "reward_num_1": 2, "reward_icon_2": "IconDiamond")");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/items");
  game.name("Cato");
  // Whoever holds none of the item has no entry for it, which counts as 0. Comparing with the
  // count from before keeps the test independent of what a new player starts with.
  const auto held = [] {
    const auto item = ItemDataManager::Instance()->GetFirstItemByCode("2070001");
    return item ? item->stack : 0;
  };
  const int before = held();
  for (const char* const next :
       {"Missions", "Go", "Shop", "Resources", "BID_GoldMine", "Confirm"}) {
    Driver::click(next);
    Driver::wait(1);
  }
  Driver::waitFor("[Main] Build a gold mine (1/1)", 30);
  Driver::click("[Main] Build a gold mine (1/1)");
  Driver::wait(1);
  Driver::click("Claim");
  Driver::wait(2);
  EXPECT_EQ(held(), before + 2);
}

// Barracks that stand before the town center does ask for them too early.
TEST(Mission, IsOfferedToWhoComesBackToReadySoldiers) {
  // Works in three steps: a first game creates the player on another map, his saved file is then
  // edited by hand, and a second game meets him with the edited barracks.
  const SampleData data;
  Files::write(data.folder + "/new_player.txt", *Files::read("backend/data/maps/town5.txt"));
  const std::string home = Files::data(), saved = home + "/backend/players/1001.json";
  {
    // Backend and game both end with this block, so neither is running while the saved file is
    // read and rewritten.
    const RunningBackend backend(0, "--game " + data.folder);
    const RunningGame game(backend, home + "/ready");
    game.name("Cato");
  }
  // Has to match the saved file to the letter, line break and indentation included.
  const std::string idle = "\"train_list\": [],\n      \"train_start_time\": 0";
  std::string player = *Files::read(saved);
  // Finds the first empty queue that follows the first building of type 6. If either text is
  // absent the result is npos, and the assertion stops the test before replace() could throw.
  const std::size_t queue = player.find(idle, player.find("\"build_type\": 6,"));
  ASSERT_NE(queue, std::string::npos);
  // One soldier whose training began at time 1, so long ago that he is ready when the player comes
  // back.
  player.replace(queue, idle.size(),
                 R"("train_list": [{"avatar_id": 202, "level": 0, "num": 1}],
                    "train_start_time": 1)");
  Files::write(saved, player);
  // Sets the data folder back to the one noted at the start, so that the second backend finds the
  // edited player.
  Files::data(home);
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, home + "/ready");
  EXPECT_FALSE(QelTut::QelTutorialManager::Instance()->Data()->ActiveMissions().empty());
}
