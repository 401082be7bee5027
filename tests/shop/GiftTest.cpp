// Chests are opened one after the other, away from the hero screen with the bag that they are in.
#include <gtest/gtest.h>

#include "inventory/items/ItemDataManager.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

// Opens two chests from the bag in a running game. The hero screen behind, known by its skin shop,
// must be hidden meanwhile and come back once the chests are closed.
TEST(Gift, HidesTheBagWhileItIsOpened) {
  const SampleData data;
  // With a single chest there would be neither an "x2" to click nor a next one to open.
  data.change("new_player.json", R"("position": 2, "stack": 1)", R"("position": 2, "stack": 2)");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/gifts");
  game.name("Livia");
  for (const char* const button : {"Heroes", "x2", "Use"}) {
    Driver::click(button);
    Driver::wait(1.5f);
  }
  EXPECT_FALSE(Driver::sees("Skin shop"));
  Driver::waitFor("Open the next");
  Driver::click("Open the next");
  const auto chests = [] { return ItemDataManager::Instance()->GetItemNumber("4020006"); };
  EXPECT_TRUE(FrameLoop::runUntil([&] { return chests() == 0; }));
  // Runs again and again until the skin shop is back, and clicks Close whenever it can be seen.
  const auto closes = [] {
    if (Driver::sees("Fortune/uiRoot/Close")) Driver::click("Fortune/uiRoot/Close");
    return Driver::sees("Skin shop");
  };
  EXPECT_TRUE(FrameLoop::runUntil(closes));
}
