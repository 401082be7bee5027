// Reports of exceptions, and battle traces that are compared.
#include <gtest/gtest.h>

#include "battle_session/replay/ReplayManager.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/QELFileLog.h"
#include "tests/engine/store/Logged.h"

namespace {

struct FileLog : testing::Test {
  void SetUp() override {
    players = Node::create("players")->add<PlayerManager>();
    log = Node::create("log")->add<QELFileLog>();
  }
  // The key goes down and up in separate frames, so that the game sees both changes.
  static void press(Key key) {
    for (const bool down : {true, false}) {
      Input::feedKey(key, down);
      FrameLoop::frame(0.02);
    }
  }
  static int reports() {
    ZVSnsProxy::Instance()->StopAutoUpdate(1);  // the queue only grows, and each frame counts it
    FrameLoop::frame(0.001);
    return ZVSnsProxy::Instance()->QueueCount();
  }

  PlayerManager* players = nullptr;
  QELFileLog* log = nullptr;
};

}  // namespace

// The first failure happens without an account and is not reported. The second is, and the third
// repeats it and adds nothing.
TEST_F(FileLog, ReportsEachStackOnceThePlayerIsKnown) {
  const Logged expected;
  const auto fail = [](const std::string& message) {
    guarded("a test", [&] { throw std::runtime_error(message); });
  };
  for (const char* account : {"", "device", "device"}) {
    players->Player->DT_ID = account;
    fail(account);
    EXPECT_EQ(reports(), *account ? 1 : 0);
  }
  // A logged error without an exception adds no report. The two client exceptions share a stack
  // and count once although their messages differ: 1 becomes 2.
  Log::error("no exception");
  log->SendClientException("lost", "another stack");
  log->SendClientException("lost again", "another stack");
  EXPECT_EQ(reports(), 2);
  // Purchases are reported even without an account, and each time, also when order and stack are
  // the same: 2 becomes 4.
  players->Player->DT_ID = "";
  log->SendPurchaseException("order", "stack");
  log->SendPurchaseException("order", "stack");
  EXPECT_EQ(reports(), 4);
  // While the component is disabled, a new exception adds nothing, even with a known account.
  log->enabled(false);
  players->Player->DT_ID = "device";
  guarded("elsewhere", [] { throw 1; });
  EXPECT_EQ(reports(), 4);
}

TEST_F(FileLog, ComparesTwoBattles) {
  // The traces are written and read by bare names, so the working folder decides where they go.
  Files::working(Files::data());
  // Without debug nothing is recorded, and the key writes no file.
  log->Log("nobody asked");
  press(Key::A);
  EXPECT_FALSE(Files::read("A.txt"));

  log->debug = true;
  for (const int number : {7, 8, 9}) log->Log(number);
  press(Key::A);
  // A text stands in the trace without a line number, and the numbering begins anew after A was
  // written.
  log->Log("Army seeks");
  for (const int number : {7, 5}) log->Log(number);
  press(Key::B);
  EXPECT_EQ(Files::read("A.txt"), "1. 7\n2. 8\n3. 9\n");
  EXPECT_EQ(Files::read("B.txt"), "Army seeks 0\n1. 7\n2. 5\n");
  // C holds the differences line by line: 7 and 7 give 0, 8 and 5 give 3. The third number of A
  // has no partner in B, which ends the comparison.
  EXPECT_EQ(Files::read("C.txt"), "1. 0\n2. 3\nB is out of range\n");
}
