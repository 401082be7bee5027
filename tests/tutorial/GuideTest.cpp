// A guide leads with an arrow from button to button, and ends when the player goes elsewhere.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "tests/api/RunningGame.h"
#include "tutorial/RecAchArrowRoot.h"

TEST(Guide, LeadsToAGoldMineAndLetsGo) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/guide");
  game.name("Cato");
  const auto points = [] { return RecAchArrowRoot::sInstance()->node().active(); };

  constexpr int mine = 1;  // the recommended achievement of that number
  RecAchArrowRoot::StartGuild(mine);
  Driver::wait(0.5f);
  ASSERT_TRUE(points());
  for (const char* const next : {"Shop", "Resources", "BID_GoldMine", "Confirm"}) {
    Driver::click(next);
    Driver::wait(1);
    EXPECT_EQ(points(), next != std::string("Confirm")) << next;
  }
  EXPECT_FALSE(RecAchArrowRoot::IsGuilding());

  RecAchArrowRoot::StartGuild(mine);
  Driver::wait(0.5f);
  EXPECT_TRUE(points());
  Driver::click("Options");
  Driver::wait(0.5f);
  EXPECT_FALSE(points());
  EXPECT_FALSE(RecAchArrowRoot::IsGuilding());
}
