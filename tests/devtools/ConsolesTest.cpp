// What the game tells support and developers.
#include <gtest/gtest.h>

#include "core/logs/ZVGdb.h"
#include "devtools/consoles/CSysTools.h"
#include "devtools/consoles/ZVMobileConsole.h"
#include "devtools/consoles/ZVRemoteConsole.h"
#include "engine/device/DeviceInfo.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"
#include "net/commands/Scmd10000.h"
#include "net/link/SocketMessageCenter.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"

using namespace ZVTools;

// Types commands, sends log lines and plays the server's orders, and checks what the three
// consoles answer, send and keep. A command comes back as a string, a line of the log goes to a
// web address as a JSON request, and the mobile console holds its lines in a list. The debug
// switch, the stored settings, the wall clock and the console instances are shared, so each test
// first sets those it depends on and then calls the Init or the handler that acts on them.
TEST(ConsoleCommands, AnswerInThePlaceOfFeedback) {
  DeviceInfo::get().language = DeviceLanguage::German;
  DeviceInfo::get().model = "Test 1";
  CSysTools& tools = *CSysTools::Instance();
  // Blanks in front and capitals do not matter, but the first word must match whole: "ccmds" is no
  // command.
  EXPECT_TRUE(tools.IsCmd(" CCMD"));
  EXPECT_FALSE(tools.IsCmd("ccmds Memory"));
  EXPECT_FALSE(tools.IsCmd(""));
  // The second word names the command, and a wrong one is quoted in the answer. In the last entry
  // two blanks count as one, capitals are ignored and the surplus "now" does no harm, so it tells
  // the language set above.
  const std::pair<const char*, const char*> answers[] = {
      {"ccmd", "The cmd format is error!ccmd"},
      {"ccmd Hello you", "Not support the command {Hello}!"},
      {"CCMD  sysLANG now", "German"}};
  for (const auto& [text, answer] : answers) EXPECT_EQ(tools.CmdCall(text), answer);
  Node::create("link")->add<SocketMessageCenter>();
  // Each call turns the same switch over, so the order of these two lines matters.
  EXPECT_EQ(tools.CmdCall("ccmd ShowSK"), "ShowSk = True");
  EXPECT_EQ(tools.CmdCall("ccmd showsk"), "ShowSk = False");
  const std::string device = tools.CmdCall("ccmd SysInfo");
  EXPECT_NE(device.find("\nmodel=Test 1\n"), std::string::npos);
  EXPECT_EQ(device.find(DeviceInfo::get().hardwareId), std::string::npos) << "it logs in";
}

TEST(RemoteLog, PutsEachLineAsJson) {
  std::string request;
  // The request is filled before this flag is set and read after the flag is seen, so the plain
  // string is never used from both sides at once.
  std::atomic<bool> received = false;
  Peer server([&](Peer::Link& link) {
    request = readRequest(link);
    received = true;
  });
  auto* console = Node::create("scripts")->add<ZVRemoteConsole>();
  // Were this line kept for later, it would reach the server first, and the check of the body at
  // the end would fail.
  console->Log("e", "lost: no address yet");
  console->SetEndPoint(server.address("/log"));
  // A quote and a line break must arrive escaped, or the body would not be valid JSON.
  console->Log("e", "\"x\"\n");
  ASSERT_TRUE(FrameLoop::runUntil([&] { return received.load(); }, 10));
  EXPECT_TRUE(request.starts_with("PUT /log "));
  EXPECT_NE(text::lower(request).find("content-type: application/json"), std::string::npos);
  EXPECT_TRUE(request.ends_with(R"({"message":"\"x\"\n","level":"e"})")) << request;
}

TEST(RemoteLog, LosesNoLineOfALongLog) {
  std::atomic<int> received = 0;
  Peer server([&](Peer::Link& link) {
    readRequest(link);
    ++received;
    reply(link, "200 OK", "");
  });
  const Logged expected;
  ZVRemoteConsole::EnableLogging(server.address("/log"), 1);
  for (int i = 0; i < 500; ++i) ZVGdb::L("line");
  // Five hundred lines must make five hundred requests: lines are neither dropped nor put together
  // into one.
  EXPECT_TRUE(FrameLoop::runUntil([&] { return received == 500; }, 20)) << received;
}

TEST(RemoteLog, FollowsTheServersWishUntilItExpires) {
  // Hands the order straight to the handler, without a connection. The expiry is fixed at 2000,
  // and the times given to startsAgain are measured against it.
  const auto wish = [](int flag, const std::string& url) {
    const auto command = std::make_shared<protocol::s2c::Scmd32001>();
    command->a_flag = static_cast<std::int16_t>(flag);
    command->b_expire = 2000;
    command->c_logUrl = url;
    ZVRemoteConsole::OnRemoteScmdReceived(command);
  };
  // Plays a new start of the game at a given time: the console goes and debugging is off, so just
  // what the settings have kept can bring both back. True means that both are back.
  const auto startsAgain = [](double now) {
    if (ZVRemoteConsole::Instance()) ZVRemoteConsole::Instance()->destroyNow();
    ZVGdb::IsDebug(false);
    Clock::setWall(now, 0);
    ZVRemoteConsole::Init();
    return ZVRemoteConsole::Instance() && ZVGdb::IsDebug();
  };
  EXPECT_FALSE(startsAgain(1000));
  // No address, one that is not of the web and one with a blank inside are refused. Nothing is
  // switched on, and nothing is stored for the next start.
  for (const char* url : {"", "file:///etc/passwd", "http://a b"}) {
    wish(1, url);
    EXPECT_FALSE(ZVGdb::IsDebug() || Settings::has("RemoteLogUrl")) << url;
  }
  Settings::set("RemoteLogExpire", 2000);
  EXPECT_FALSE(startsAgain(1000));  // without an address

  wish(2, "http://127.0.0.1:9/log");
  EXPECT_TRUE(ZVRemoteConsole::Instance() && ZVGdb::IsDebug());
  EXPECT_TRUE(startsAgain(1999));
  // The moment of expiry no longer counts: 1999 still logs, 2000 does not. Expiring wipes nothing,
  // since with the clock back at 1999 the console returns.
  EXPECT_FALSE(startsAgain(2000));
  EXPECT_TRUE(startsAgain(1999));
  // Flag 0 ends the logging at once. The address stays in the settings, yet a start at 1000, well
  // before the expiry, must not bring the console back.
  wish(0, "");
  EXPECT_FALSE(ZVRemoteConsole::Instance() || ZVGdb::IsDebug());
  EXPECT_EQ(Settings::text("RemoteLogUrl"), "http://127.0.0.1:9/log");
  EXPECT_FALSE(startsAgain(1000));
}

TEST(MobileConsole, KeepsTheLinesOfTheLogForDevelopers) {
  const Logged expected;
  const auto console = [] { return ZVMobileConsole::sInstance(); };
  // Without debugging Init makes no console; the second call, after the switch, does.
  ZVMobileConsole::Init();
  EXPECT_FALSE(console());
  ZVGdb::IsDebug(true);
  ZVMobileConsole::Init();
  ASSERT_TRUE(console());
  ZVGdb::W(std::string(80, 'w'));
  ZVGdb::L("title", "text");
  const auto& logs = console()->Logs();
  ASSERT_EQ(logs.size(), 2);
  EXPECT_EQ(logs[0].type, "w");
  // A line logged without a title takes its first 50 letters as one, while the description keeps
  // all 80.
  EXPECT_EQ(logs[0].title, std::string(50, 'w'));
  EXPECT_EQ(logs[0].desc, std::string(80, 'w'));
  EXPECT_EQ(logs[1].title + logs[1].desc, "titletext");
  EXPECT_NE(logs[1].stack, "");
}
