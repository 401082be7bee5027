// A gift for each day: once taken, the next one has to wait.
#include <gtest/gtest.h>

#include "api/player/DailyLoginRewardEvent.h"
#include "net/session/SnsGlobal.h"
#include "tests/api/RunningGame.h"

// Takes the daily gift in a running game against a backend of its own. The first player accepts it
// and logs in again from the same folder: the gold is still there and nothing is left to accept. A
// second player then takes the gift by a bare request, to show when the window asks the server
// again.
TEST(DailyGifts, AreGivenOnceADay) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/gifts";
  int gold = 0;
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    gold = game.player().GetGold();
    Driver::click("Gift");
    Driver::wait(2);
    Driver::click("btnAccept");
    Driver::wait(2);
    EXPECT_EQ(game.player().GetGold(), gold + 200);
    EXPECT_TRUE(Driver::sees("Come back for this gift"));
  }
  {
    const RunningGame game(backend, folder);
    EXPECT_EQ(game.player().GetGold(), gold + 200);
    Driver::click("Gift");
    Driver::wait(2);
    EXPECT_FALSE(Driver::sees("Accept"));
  }
  const RunningGame game(backend, folder + "2", "another");
  game.name("Dido");
  for (const bool due : {true, true, false}) {  // the third visit asks anew: a day has passed
    SnsGlobal& global = *SnsGlobal::instance();
    if (!due) global.SetServerTime(global.GetServerTime() + 86400);
    Driver::click("Gift");
    Driver::wait(2);
    EXPECT_EQ(Driver::sees("Accept"), due);
    Driver::click("Close");
    Driver::wait(1);
    // The gift is taken past the window, so the second visit still shows the offer.
    game.send(std::make_shared<DailyReceiveRewardEvent>());
  }
}
