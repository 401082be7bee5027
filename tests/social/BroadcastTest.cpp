// The bar of broadcasts: a line to the world takes a horn, which the player buys there.
#include <gtest/gtest.h>

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "tests/api/RunningGame.h"

TEST(Broadcasts, TakeAHorn) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/player");
  game.name("Livia");
  const auto click = [](const char* button) {
    Driver::click(button);
    Driver::wait(1);
  };
  for (const char* const button : {"Chat/MoveButton", "World", "Broadcasts", "BroadcastText"}) {
    click(button);
  }
  Driver::type("Hail");
  click("BroadcastBar/Say");
  click("HornPrompt/Confirm");
  Driver::wait(1);
  EXPECT_EQ(game.player().GetGem(), 450);
  click("BroadcastBar/Say");
  Driver::waitFor("pfbCommon(Clone)");
  const std::string shown = Driver::screen();
  EXPECT_NE(shown.find("Livia, Hail"), std::string::npos) << shown;
  click("Horns");
  const Label* const left = Scene::find("txtCommonBugles")->get<Label>();
  EXPECT_EQ(left->text(), "Left: 9");
}
