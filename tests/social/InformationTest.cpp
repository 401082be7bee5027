// News, help and the support answer, from the buttons of the home base.
#include <gtest/gtest.h>

#include "social/profile/FeedbackData.h"
#include "tests/api/RunningGame.h"

// Walks through the windows of the home base in one running game: news, VIP, help and feedback.
// The waits between clicks give each window time to open or close before the next button is looked
// for. The report is then checked in the player's own list, and not only on the screen.
TEST(Information, IsShownAndReportsAreKept) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/information");
  game.name("Cato");

  Driver::click("SideMenu/Open");
  Driver::wait(0.5f);
  Driver::click("News");
  Driver::wait(2);
  EXPECT_TRUE(Driver::sees("Welcome to the Seven Hills"));
  Driver::click("X");
  Driver::wait(1);

  Driver::click("btnVip");
  Driver::wait(1);
  EXPECT_TRUE(Driver::sees("VIP 1"));
  Driver::click("X");

  Driver::click("Options");
  Driver::wait(1);
  Driver::click("Help");
  Driver::wait(1);
  Driver::click("Strategy");
  Driver::wait(0.5f);
  EXPECT_TRUE(Driver::sees("Begin with the economy"));
  Driver::click("X");
  Driver::wait(1);

  // Opened anew, since closing the help leads back to the base.
  Driver::click("Options");
  Driver::wait(1);
  Driver::click("Feedback");
  Driver::wait(1);
  Driver::click("inputContext");
  Driver::type("My towers sleep");
  Driver::click("Send");
  Driver::wait(1);
  Driver::click("OK");
  Driver::wait(1);
  Driver::click("Answers");
  Driver::wait(1);
  // Has to stop the test here: the next line reads the first entry, which an empty list does not
  // have.
  ASSERT_EQ(PlayerManager::instance()->feedbackDataList.size(), 1u);
  EXPECT_EQ(PlayerManager::instance()->feedbackDataList[0]->ShowReason(), "My towers sleep");
}
