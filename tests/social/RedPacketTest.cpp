// A player sends a red packet to another one, who finds its gems in the mail.
#include <gtest/gtest.h>

#include "scripting/Player2PlayerProxy.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

TEST(RedPackets, ReachTheOneTheyAreFor) {
  const SampleData data;
  data.change("new_player.json", "\"2010001\"", "\"2120001\"");  // packets in place of bread
  const RunningBackend backend(0, "--game " + data.folder);
  std::string receiver;
  {
    const RunningGame guest(backend, Files::data() + "/guest", "guest");
    guest.name("Julia");
    receiver = guest.player().GUID;
  }
  {
    const RunningGame host(backend, Files::data() + "/host", "host");
    host.name("Cato");
    QuvLua::Player2PlayerProxy::Instance()->SendPersonalRedPacket(receiver);
    Driver::wait(0.5f);
    Driver::click("Item1/btnRight");
    Driver::click("RedPacketSettings(Clone)/Send");
    Driver::wait(2);
  }
  const RunningGame guest(backend, Files::data() + "/guest", "guest");
  const int gems = guest.player().GetGem();
  Driver::click("Mail");
  Driver::wait(1);
  Driver::click("Inbox2");
  Driver::wait(1);
  EXPECT_TRUE(Driver::sees("Cato sent you a red packet: Good luck!"));
  constexpr int packet = 60, welcome = 20;  // whose mail may lie above, if both came at once
  for (int mail = 0; mail < 2; ++mail) {
    Driver::click("Accept");
    Driver::wait(2);
  }
  EXPECT_EQ(guest.player().GetGem(), gems + packet + welcome);
}
