/*
 * Checks the border between the game and the device: pausing and quitting, calls into native code
 * and answers from it, and what is known about the machine. Adapter writes what it hears to one
 * list, whose order shows the order of events across nodes. The fixture also gathers log messages,
 * since failed native calls are meant to show up there and not as exceptions. Tests that change
 * the environment or the user's folder reset the statics before asking DeviceInfo again.
 */
#include <gtest/gtest.h>
#include <sys/stat.h>

#include <thread>

#include "engine/device/App.h"
#include "engine/device/DeviceInfo.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Scene.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"

namespace device {

struct Adapter : Component {
  // Shared by the adapters and outlives them, so "destroy" can still be recorded. The fixture
  // empties it before each test.
  static inline std::vector<std::string> calls;
  void OnNativeMessageReceived(const std::string& text) { calls.push_back("heard " + text); }
  void onPause(bool paused) override { calls.push_back(paused ? "pause" : "resume"); }
  // Components may ask App::ending() while quitting, so it has to be true by the time they are
  // told.
  void onQuit() override { calls.push_back(App::ending() ? "quit" : "quit too early"); }
  void onDestroy() override { calls.push_back("destroy"); }
  DESCRIBED(Adapter)
};

}  // namespace device

DESCRIBE(device::Adapter, Component) { HANDLERS(OnNativeMessageReceived); }

using device::Adapter;
using Calls = std::vector<std::string>;

class Device : public testing::Test {
 protected:
  Device() {
    Adapter::calls.clear();
    Log::entries() +=
        {Owner::always(), [this](const LogEntry& entry) { log.push_back(entry.message); }};
  }
  // The handler holds a pointer to this fixture and is registered for good, so it must be removed
  // before the fixture goes.
  ~Device() override { Log::entries().clear(); }
  Calls log;
  Logged expected;
};

TEST_F(Device, TellsAllThatItEndsBeforeAnythingGoes) {
  for (const char* name : {"one", "two"}) Node::create(name)->add<Adapter>();
  App::pause(true);
  App::pause(false);
  EXPECT_FALSE(App::ending());
  App::quit(3);
  App::quit(0);
  EXPECT_TRUE(App::ending());
  App::end();
  // The order matters: both adapters hear of the quit before the first is destroyed. The second
  // quit adds no calls and does not replace the exit code 3.
  EXPECT_EQ(Adapter::calls,
            (Calls{"pause", "pause", "resume", "resume", "quit", "quit", "destroy", "destroy"}));
  EXPECT_EQ(App::exitCode(), 3);
  EXPECT_TRUE(Scene::tops().empty());
}

TEST_F(Device, CallsNativeCodeByName) {
  const std::string sdk = "com.example.Sdk";
  EXPECT_TRUE(NativeBridge::call(sdk, "GetChannelId").isNone());
  NativeBridge::add(sdk, "GetChannelId", [](const auto&) { return "R15"; });
  NativeBridge::add(sdk, "Pay", [](const std::vector<Value>& arguments) -> Value {
    return arguments.at(0).as<int>() + arguments.at(1).as<int>();
  });
  EXPECT_EQ(NativeBridge::call(sdk, "GetChannelId").text(), "R15");
  // Arguments are converted when read, so the text "40" counts as a number and 2 + 40 gives 42.
  EXPECT_EQ(NativeBridge::call(sdk, "Pay", {2, "40"}), Value(42));
  EXPECT_EQ(log.size(), 1u);
  // Without arguments, at(0) throws inside the native function; the caller gets an empty value and
  // the log gets a line.
  EXPECT_TRUE(NativeBridge::call(sdk, "Pay").isNone()) << "what it throws stays there";
  EXPECT_TRUE(NativeBridge::call(sdk, "Login").isNone());
  ASSERT_EQ(log.size(), 3u);
  EXPECT_NE(log[0].find(sdk), std::string::npos);
  EXPECT_NE(log[2].find("Login"), std::string::npos);
}

TEST_F(Device, HandsAnswersOverBetweenFrames) {
  Node::create("_Sdk", Node::create("holder"))->add<Adapter>();
  std::thread([] {
    NativeBridge::answer("_Sdk", "OnNativeMessageReceived", "{secret}");
    NativeBridge::answer("_Gone", "OnNativeMessageReceived", "{secret}");
    NativeBridge::answer("_Sdk", "OnGone", "{secret}");
  }).join();
  // The thread has already finished here, so an empty list shows that answers wait for the next
  // frame and do not run handlers on the calling thread.
  EXPECT_TRUE(Adapter::calls.empty());
  FrameLoop::frame(0.01);
  EXPECT_EQ(Adapter::calls, Calls{"heard {secret}"});
  // One line is for the node that does not exist and one for the handler that does not exist.
  // Neither may contain the text of the answer.
  ASSERT_EQ(log.size(), 2u);
  for (const std::string& line : log) EXPECT_EQ(line.find("secret"), std::string::npos);
}

// Whoever knows the id of a device plays as its player.
TEST_F(Device, HasAnIdThatOtherAccountsOfTheMachineCannotWorkOut) {
  const std::string users = testing::TempDir() + "device";
  const auto idOf = [&](const std::string& user) {
    // Drops what DeviceInfo remembers, so each call works the id out again for the folder set
    // next.
    Statics::reset();
    Files::user(users + "/" + user);
    return DeviceInfo::get().hardwareId;
  };
  const std::string id = idOf("one");
  EXPECT_EQ(id.size(), 32u);
  EXPECT_EQ(idOf("one"), id) << "another data folder";
  EXPECT_NE(idOf("two"), id);
  // Accounts on a machine can usually read /etc/machine-id, so the id must not be a plain hash of
  // it.
  EXPECT_NE(id, codec::md5Text("device " + Files::read("/etc/machine-id").value_or("")));
  for (const std::string& file : Files::list(users)) {
    struct stat about {};
    ASSERT_EQ(stat((users + "/" + file).c_str(), &about), 0);
    // The mask leaves only the permission bits; 0600 lets the owner read and write and nobody
    // else.
    EXPECT_EQ(about.st_mode & 0777, 0600u) << file;
  }
  Files::removeFolder(users);
}

TEST_F(Device, KnowsWhereItRuns) {
  EXPECT_GT(DeviceInfo::get().memorySize, 0);

  // The region decides only where it matters: zh_TW and zh_CN differ and a bare zh is plain
  // Chinese, while de_AT is simply German.
  const std::vector<std::pair<const char*, DeviceLanguage>> cases = {
      {"zh_TW.UTF-8", DeviceLanguage::ChineseTraditional},
      {"zh_CN.UTF-8", DeviceLanguage::ChineseSimplified},
      {"zh", DeviceLanguage::Chinese},
      {"de_AT.UTF-8", DeviceLanguage::German},
      {"C", DeviceLanguage::Unknown}};
  // Removed so that a value from the machine running the test cannot compete with the LANG set
  // below.
  unsetenv("LANGUAGE");
  for (const auto& [name, language] : cases) {
    setenv("LANG", name, 1);
    Statics::reset();
    EXPECT_EQ(enumText(DeviceInfo::get().language), enumText(language)) << name;
  }
#ifndef __SANITIZE_ADDRESS__  // that has a heap of its own
  const std::int64_t before = MemoryUse::now().heap;
  const std::vector<char> held(100'000);
  // Named here, or a compiler may leave it out.
  EXPECT_GE(MemoryUse::now().heap, before + 100'000) << "with " << &held;
#endif
  EXPECT_GT(MemoryUse::now().allocated, 1 << 20);
}
