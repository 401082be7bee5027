// Somebody enters the code of another player: both are paid.
#include <gtest/gtest.h>

#include "tests/api/RunningGame.h"

// Brings a code from one player to two others through one backend, each in a folder of their own.
// The first guest enters it in the options, which this helper opens, the second in the window that
// greets newcomers. The host then logs in again and collects the reward by hand.
static void openOptions() {
  Driver::click("Options");
  Driver::wait(1);
}

TEST(Invitations, PayBothPlayers) {
  const RunningBackend backend;
  std::string code;
  {
    const RunningGame host(backend, Files::data() + "/host", "host");
    host.name("Cato");
    // A code is the prefix and the id of the player who invites.
    code = "SPQR" + host.player().GUID;
  }
  {
    const RunningGame guest(backend, Files::data() + "/guest", "guest");
    guest.name("Julia");
    const int gems = guest.player().GetGem();
    openOptions();
    Driver::click("Invitation/inputSystem");
    Driver::type(code);
    Driver::click("Submit");
    Driver::waitFor("OK");
    EXPECT_EQ(guest.player().GetGem(), gems + 20);
  }
  {  // New players are asked before anything else.
    const RunningGame guest(backend, Files::data() + "/newcomer", "newcomer");
    const int gems = guest.player().GetGem();
    Driver::click("InvitationCodeUi/m_InputBox");
    Driver::type(code);
    Driver::click("InvitationCodeUi/OK");
    Driver::waitFor("Buttons/m_CancelButton");
    EXPECT_EQ(guest.player().GetGem(), gems + 20);
  }
  const RunningGame host(backend, Files::data() + "/host", "host");
  // Read after the login, so the 10 gems below can only come from the click.
  const int gems = host.player().GetGem();
  openOptions();
  // Scrolls the options until the list of invited players is in view.
  Driver::drag(Vec2{180, 60}, Vec2{180, 200});
  Driver::wait(1);
  EXPECT_TRUE(Driver::sees("Julia"));
  Driver::click("10");
  Driver::waitFor("OK");
  EXPECT_EQ(host.player().GetGem(), gems + 10);
}
