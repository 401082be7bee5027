// What this device remembers of itself and the player, and what it tells support and developers.
#include <gtest/gtest.h>

#include <filesystem>

#include "boot/start/ServerConfig.h"
#include "core/files/AgreeSettingData.h"
#include "core/files/LocalStorageUtility.h"
#include "core/logs/CSysTools.h"
#include "core/logs/ZVGdb.h"
#include "core/logs/ZVRemoteConsole.h"
#include "engine/device/DeviceInfo.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/store/Settings.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"
#include "net/commands/Scmd10000.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AssetsHelper.h"
#include "scripting/SkrelManager.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"

using namespace ZVTools;
using namespace std::string_literals;

TEST(DeviceId, IsStoredMasked) {
  DeviceInfo::get().hardwareId = "hardware";
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  const auto stored = [] { return Files::read(Files::data() + "/UDID.bin").value_or("?"); };

  EXPECT_EQ(storage.ReadDeviceFromDoc(), "");
  // With nothing stored, this read falls back to the hardware id and stores it, which is why the
  // next read of the file finds it.
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "hardware");
  EXPECT_EQ(storage.ReadDeviceFromDoc(), "hardware");
  std::set<std::string> files;
  for (int i = 0; i < 50; ++i) {
    storage.SaveDeviceToLocals("abc");
    const std::string bytes = stored();
    // The file has four bytes at the front and then one for each letter: 4 + 3 = 7. The first byte
    // is the mask and the next three are zero.
    ASSERT_EQ(bytes.size(), 7u);
    EXPECT_TRUE(bytes[0] != 0 && bytes[0] != '\xFF' && bytes.substr(1, 3) == std::string(3, '\0'));
    // Each letter is combined with the mask by exclusive or. With a mask of 1, 'a' (0x61) would be
    // stored as 0x60.
    EXPECT_EQ(bytes[4], 'a' ^ bytes[0]);
    EXPECT_EQ(storage.ReadDeviceFromLocals(), "abc");
    files.insert(bytes);
  }
  // The mask changes from save to save. It is never 0 or 0xFF, which leaves 254 values, so fifty
  // saves should give well over ten different files.
  EXPECT_GT(files.size(), 10u);
  EXPECT_EQ(storage.DeviceID(), "hardware");  // whatever is stored

  storage.ClearDeviceID();
  // Clearing leaves just the four bytes at the front and no letters. The settings keep their own
  // copy of the id.
  EXPECT_EQ(stored().size(), 4u);
  EXPECT_EQ(storage.ReadDeviceFromDoc(), "");
  EXPECT_EQ(Settings::text("UDID"), "abc");
  // One byte is less than the front part needs, and must read as no id instead of being read past
  // its end.
  Files::write(Files::data() + "/UDID.bin", "\x05");
  EXPECT_EQ(storage.ReadDeviceFromDoc(), "");
}

TEST(DeviceId, OutlivesDamageToItsFile) {
  DeviceInfo::get().hardwareId = "hardware";
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  const std::string file = Files::data() + "/UDID.bin";
  storage.SaveDeviceToLocals("bound");
  // The mask is 1, so these letters read as "boune": a file of the right form with one letter
  // wrong.
  const auto oneLetterWrong = "\x01\0\0\0cntod"s;
  for (const auto& broken :
       {""s, "\x05"s, "\x05\0\0\0"s, "\x05xxx\x01\x02"s, "something else"s, oneLetterWrong}) {
    Files::write(file, broken);
    // Only the main file is damaged, and the copy beside it still gives the right id.
    EXPECT_EQ(storage.ReadDeviceFromLocals(), "bound");
  }
  // Without the copy, a broken file leaves the settings to answer with "bound". The second file is
  // sound: with the mask 1, "nuids" reads as "other", and that wins over the settings.
  for (const auto& [alone, id] : {std::pair("\x05"s, "bound"), {"\x01\0\0\0nuids"s, "other"}}) {
    Files::write(file, alone);
    Files::remove(file + ".copy");
    EXPECT_EQ(storage.ReadDeviceFromLocals(), id)
        << "the settings know it, but the file comes first";
    EXPECT_FALSE(storage.TakeIsDeviceLost());
  }
  storage.SaveDeviceToLocals("bound");
  // Both files now agree on the same wrong id, yet the one in the settings is returned.
  Files::write(file, oneLetterWrong);
  Files::write(file + ".copy", oneLetterWrong);
  const Provoked damage({"UDID.bin.copy is broken"});
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "bound") << "both are damaged";
  Files::write(file, "\x05");
  Files::remove(file + ".copy");
  // Now no place knows the id. The hardware id takes over and the loss is reported, but only once,
  // because asking for it also clears it.
  Settings::remove("UDID");
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "hardware");
  EXPECT_TRUE(storage.TakeIsDeviceLost());
  EXPECT_FALSE(storage.TakeIsDeviceLost());
}

// The next start would find another player, so the game asks first.
TEST(DeviceId, TellsWhenTheDiskHasNoRoomForIt) {
  // Imitates a full disk by putting a folder where each file's ".new" would go. This works only as
  // long as the store writes through that name, and the list must cover every place that could
  // keep the id.
  const auto isFull = [](bool is) {
    for (const char* const file :
         {"device.key", "UDID.bin", "UDID.bin.copy", "settings.json", "settings.json.copy"}) {
      const std::string place = Files::data() + "/" + file + ".new";
      is ? std::filesystem::create_directory(place) : std::filesystem::remove(place);
    }
  };
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  isFull(true);
  {
    // Collects the errors that the failing writes log, and only for this one read.
    const Logged errors;
    storage.ReadDeviceFromLocals();
  }
  EXPECT_TRUE(storage.TakeIsForgetful());
  isFull(false);
  // Once the id can be stored again, the warning has to go by itself.
  storage.ReadDeviceFromLocals();
  EXPECT_FALSE(storage.TakeIsForgetful());
}

TEST(DeviceId, IsAnotherOneOnASiteThatKeepsItsOwn) {
  DeviceInfo::get().hardwareId = "hardware";
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  // This is a reference into the shared configuration, so the old value has to be put back for
  // whatever runs later.
  auto& site = AssetsHelper::Instance()->SvConfig()->platformCf.site_id;
  const auto before = site;
  storage.SaveDeviceToLocals("bound");
  site = PlatformConfig::SITE_ID::IOS_Ostaro;
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "hardware");
  site = before;
  // The visit to the other site must not have overwritten the stored id.
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "bound");
}

TEST(Agreement, HoldsForOneTextOnly) {
  const auto fresh = AgreeSettingData::NewInst();
  fresh->Init();
  // Without an agreement file there is nothing to fetch and nothing agreed.
  EXPECT_FALSE(fresh->NeedDownload() || fresh->IsAgree());

  Files::write(Files::data() + "/Agreement.xml", "abc");
  // Every new instance plays a further start of the game, so it knows only what the file and the
  // settings hold.
  const auto first = AgreeSettingData::NewInst();
  first->Init();
  // This is the MD5 digest of "abc", taken from the file on the disk.
  EXPECT_EQ(first->serverMd5, "900150983cd24fb0d6963f7d28e17f72");
  first->Agree();
  Settings::set(AgreeSettingData::cFirstNoticeKey, 1);

  const auto later = AgreeSettingData::NewInst();
  later->Init();
  EXPECT_TRUE(later->IsAgree());
  EXPECT_EQ(later->showFirstNotice, 1);
  // A changed digest means a changed text. It has to be fetched, and the earlier consent no longer
  // counts, though it is still stored until ClearAgree.
  later->serverMd5 = "another";
  EXPECT_TRUE(later->NeedDownload());
  EXPECT_FALSE(later->IsAgree());
  later->ClearAgree();
  EXPECT_FALSE(Settings::has(AgreeSettingData::cAgreeKey));
}

TEST(ConsoleCommands, AnswerInThePlaceOfFeedback) {
  DeviceInfo::get().language = DeviceLanguage::German;
  DeviceInfo::get().model = "Test 1";
  CSysTools& tools = *CSysTools::Instance();
  // Spaces in front and the case of the letters do not matter, but the first word must be exactly
  // the command: "ccmds" is none.
  EXPECT_TRUE(tools.IsCmd(" CCMD"));
  EXPECT_FALSE(tools.IsCmd("ccmds Memory"));
  EXPECT_FALSE(tools.IsCmd(""));
  const std::pair<const char*, const char*> answers[] = {
      {"ccmd", "The cmd format is error!ccmd"},
      {"ccmd Hello you", "Not support the command {Hello}!"},
      {"CCMD  sysLANG now", "German"}};
  for (const auto& [text, answer] : answers) EXPECT_EQ(tools.CmdCall(text), answer);
  Node::create("link")->add<SocketMessageCenter>();
  EXPECT_EQ(tools.CmdCall("ccmd ShowSK"), "ShowSk = True");
  // The command toggles, so the second call undoes the first; its name is found in either case.
  EXPECT_EQ(tools.CmdCall("ccmd showsk"), "ShowSk = False");
  const std::string device = tools.CmdCall("ccmd SysInfo");
  EXPECT_NE(device.find("\nmodel=Test 1\n"), std::string::npos);
  EXPECT_EQ(device.find(DeviceInfo::get().hardwareId), std::string::npos) << "it logs in";
}

TEST(RemoteLog, PutsEachLineAsJson) {
  std::string request;
  // The handler may run on another thread. It sets the flag only after the request is complete, so
  // the test can read the text once it sees the flag.
  std::atomic<bool> received = false;
  Peer server([&](Peer::Link& link) {
    request = readRequest(link);
    received = true;
  });
  auto* console = Node::create("scripts")->add<ZVRemoteConsole>();
  // Lines logged before an address is set are not kept for later; the request checked below holds
  // only the second line.
  console->Log("e", "lost: no address yet");
  console->SetEndPoint(server.address("/log"));
  console->Log("e", "\"x\"\n");
  ASSERT_TRUE(FrameLoop::runUntil([&] { return received.load(); }, 10));
  EXPECT_TRUE(request.starts_with("PUT /log "));
  EXPECT_NE(text::lower(request).find("content-type: application/json"), std::string::npos);
  // Quotes and line breaks are escaped, so a message cannot break the JSON around it.
  EXPECT_TRUE(request.ends_with(R"({"message":"\"x\"\n","level":"e"})")) << request;
}

TEST(RemoteLog, LosesNoLineOfALongLog) {
  std::atomic<int> received = 0;
  Peer server([&](Peer::Link& link) {
    readRequest(link);
    ++received;
    reply(link, "200 OK", "");
  });
  auto* console = Node::create("scripts")->add<ZVRemoteConsole>();
  console->SetEndPoint(server.address("/log"));
  // All the lines are logged before the loop runs again, so they have to be queued. Each needs a
  // request of its own for the count to reach 500.
  for (int i = 0; i < 500; ++i) console->Log("l", "line");
  EXPECT_TRUE(FrameLoop::runUntil([&] { return received == 500; }, 20)) << received;
}

TEST(RemoteLog, FollowsTheServersWishUntilItExpires) {
  // Builds the server's command and hands it over as if received. Every wish expires at 2000, the
  // moment that the clock below is set around.
  const auto wish = [](int flag, const std::string& url) {
    const auto command = std::make_shared<protocol::s2c::Scmd32001>();
    command->a_flag = static_cast<std::int16_t>(flag);
    command->b_expire = 2000;
    command->c_logUrl = url;
    ZVRemoteConsole::OnRemoteScmdReceived(command);
  };
  // Plays a restart at the given time: the console and the debug mode go, the settings stay, and
  // Init decides from them alone. It gives true only if both came back.
  const auto startsAgain = [](double now) {
    if (ZVRemoteConsole::Instance()) ZVRemoteConsole::Instance()->destroyNow();
    ZVGdb::IsDebug(false);
    Clock::setWall(now, 0);
    ZVRemoteConsole::Init();
    return ZVRemoteConsole::Instance() && ZVGdb::IsDebug();
  };
  EXPECT_FALSE(startsAgain(1000));
  // No address, another scheme than http and a space in the host are all turned down, and nothing
  // is stored for the next start.
  for (const char* url : {"", "file:///etc/passwd", "http://a b"}) {
    wish(1, url);
    EXPECT_FALSE(ZVGdb::IsDebug() || Settings::has("RemoteLogUrl")) << url;
  }
  // An expiry that lies ahead is not enough by itself.
  Settings::set("RemoteLogExpire", 2000);
  EXPECT_FALSE(startsAgain(1000));  // without an address

  wish(2, "http://127.0.0.1:9/log");
  EXPECT_TRUE(ZVRemoteConsole::Instance() && ZVGdb::IsDebug());
  // The wish holds up to but not including its expiry: 1999 still starts the console, 2000 does
  // not. The expired wish stays stored, so setting the clock back revives it.
  EXPECT_TRUE(startsAgain(1999));
  EXPECT_FALSE(startsAgain(2000));
  EXPECT_TRUE(startsAgain(1999));
  // A flag of 0 ends the logging at once and keeps it off at the next start. The address remains
  // in the settings, so its presence alone must not be taken for a wish.
  wish(0, "");
  EXPECT_FALSE(ZVRemoteConsole::Instance() || ZVGdb::IsDebug());
  EXPECT_EQ(Settings::text("RemoteLogUrl"), "http://127.0.0.1:9/log");
  EXPECT_FALSE(startsAgain(1000));
}
