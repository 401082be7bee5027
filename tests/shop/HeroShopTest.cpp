// A hero is bought once, for all the gems of a new player, and stays.
#include <gtest/gtest.h>

#include "game/objects/QELObjectID.h"
#include "tests/api/RunningGame.h"

TEST(HeroShop, SellsAHero) {
  const RunningBackend backend;
  const std::string folder = Files::data() + "/heroes";
  {
    const RunningGame game(backend, folder);
    game.name("Cato");
    ASSERT_EQ(game.player().GetGem(), 500);
    Driver::click("Shop");
    Driver::wait(1);
    Driver::click("Heroes and items");
    Driver::wait(1);
    Driver::click("Centurion");
    Driver::wait(1);
    Driver::click("btnPay");
    Driver::waitFor("Welcome!");
    EXPECT_EQ(game.player().GetGem(), 0);
  }
  const RunningGame game(backend, folder);
  EXPECT_EQ(game.player().GetGem(), 0);
  EXPECT_TRUE(game.player().GetHeroData(HID_Centurion));
}
