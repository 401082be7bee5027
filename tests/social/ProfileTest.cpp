// A player changes what others see of them, and finds it again after the next login.
#include <gtest/gtest.h>

#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

// Changes portrait, frame, title and name in one running game, then logs in again from the same
// folder and reads the player data. The second login matters: it shows that the choices were kept
// and not just displayed.
TEST(Profile, ChangesPortraitFrameTitleAndName) {
  const SampleData data;
  // Written before the backend starts with this folder, so that there are a frame and a title to
  // choose.
  Files::write(data.folder + "/honors.json",  // earned by everybody
               R"({"frames": [{"id": 1}], "titles": [{"id": 1, "title": "Consul"}]})");
  const RunningBackend backend(0, "--game " + data.folder);
  const std::string folder = Files::data() + "/profile";
  {
    const RunningGame game(backend, folder);
    game.name("Cato");

    // For windows that stay open after a choice. The frame's closes by itself, so it is clicked
    // without this helper, which would look for a btnClose that is gone.
    const auto choose = [](const char* kind, const char* choice) {
      Driver::click(kind);
      Driver::wait(1);
      Driver::click(choice);
      Driver::wait(0.3f);
      Driver::click("btnClose");
      Driver::wait(1);
    };
    Driver::click("PlayerAvatarPrefab(Clone)");
    Driver::wait(1);
    choose("Portrait", "Head_3");
    Driver::click("Frame");
    Driver::wait(1);
    Driver::click("Laurel Frame");  // closes by itself
    Driver::wait(1);
    choose("Title", "Consul");
    Driver::click("Change name");
    Driver::click("TxtInput");
    Driver::type("Var ro ");  // names have no blanks
    Driver::click("OK");
    Driver::wait(1);
    EXPECT_FALSE(Driver::sees("Change name"));  // once only
  }
  const RunningGame game(backend, folder);
  PlayerData& player = game.player();
  // Portraits count from zero: Head_3 is number 2. Frames and titles keep the id from the file
  // above.
  EXPECT_EQ(player.avatar, 2);
  EXPECT_EQ(player.avatar_frame, 1);
  EXPECT_EQ(player.avatar_title, 1);
  EXPECT_EQ(player.str_avatar_title, "Consul");
  EXPECT_EQ(player.GetNickName(), "Varro");
}
