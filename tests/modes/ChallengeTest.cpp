// A player is challenged from the leaderboard: it costs gems, and its battle leads home again.
#include <gtest/gtest.h>

#include "net/session/SnsGameManager.h"
#include "shop/vip/VipData.h"
#include "tests/api/RunningGame.h"

TEST(Challenge, APlayerOfTheLeaderboardIsAttackedForGems) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/challenge");
  game.name("Cato");
  const int gems = game.player().GetGem();
  Driver::click("Ranks");
  Driver::wait(2);
  Driver::click("Players");
  Driver::wait(2);
  Driver::click("Challenge");
  Driver::wait(1);
  Driver::click("Yes");
  Driver::waitFor("End battle", 15);
  EXPECT_EQ(SnsGameManager::instance()->battleType, SnsGameManager::BattleType::Challenge);
  EXPECT_EQ(game.player().GetGem(), gems - 10);
  EXPECT_EQ(game.player().vip->challenge_times, 1);
  Driver::click("End battle");
  Driver::wait(2);
  if (Driver::sees("Yes")) Driver::click("Yes");
  Driver::waitFor("Shop", 20);
}
