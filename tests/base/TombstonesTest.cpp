// Soldiers who fell in the city leave something to its owner, which is collected by itself after a
// while. The answer may come at any moment, also while he places a building.
#include <gtest/gtest.h>

#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

TEST(Tombstones, AreCollectedWhileTheirOwnerBuilds) {
  const SampleData data;
  data.change(
      "new_player.json", R"("role": {)",
      R"("tombstones": {"7": {"dead_army": [{"armyUid": 301, "position": 5000}]}}, "role": {)");
  data.change("tables/cnf_gameplay.json", R"("AutoCollectTombstoneTime", "data": "10")",
              R"("AutoCollectTombstoneTime", "data": "60")");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data());
  game.name("Cato");
  for (const char* const click : {"Shop", "Resources", "Gold Mine"}) {
    Driver::click(click);
    Driver::wait(1);
  }
  const int food = game.player().GetFood(), gold = game.player().GetGold();
  ASSERT_TRUE(FrameLoop::runUntil([&] { return game.player().GetFood() > food; }, 90));
  Driver::click("BuildOrNot(Clone)/Confirm");
  Driver::wait(1);
  EXPECT_EQ(game.player().GetGold(), gold + 20) << "the mine costs food";
  EXPECT_EQ(game.player().GetFood(), food + 20 - 150);
}
