// A player with enough points comes onto the ladder, is told so and paid once, and sees who stands
// above.
#include <gtest/gtest.h>

#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

TEST(Ladder, PlayersClimbWithTheirPoints) {
  const SampleData data;
  data.change("new_player.json", R"("achieve_point": 0)", R"("achieve_point": 45)");
  const RunningBackend backend(0, "--game " + data.folder);
  const std::string folder = Files::data() + "/player";
  {
    const RunningGame game(backend, folder);
    game.name("Julia");
    Driver::waitFor("Continue");
    Driver::click("Continue");
    Driver::waitFor("Maximus");
    EXPECT_EQ(game.player().GetGem(), 500 + 2 * 5);  // his own, and a reward for each step up
  }
  const RunningGame game(backend, folder);
  Driver::wait(1);
  EXPECT_TRUE(Driver::sees("Shop")) << "the ladder opens again without a change";
}
