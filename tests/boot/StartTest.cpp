// The way from the start of the program to the home base, and what may stop it.
#include <gtest/gtest.h>
#include <sys/resource.h>

#include "boot/login/LoginTaskManager.h"
#include "boot/login/UpdateCompatUtility.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/platform/PlatformFactory.h"
#include "engine/store/Settings.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/ConfigData.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "tests/boot/PlayedGame.h"
#include "tests/engine/store/Logged.h"

namespace {

// Plays the game from its start to the scene "2dtest" and puts obstacles in its way: refusing
// replies, damaged data, a broken network, a full disk. A test calls serve first, since start
// needs the server's address, then waits for texts and scenes and clicks as a player would. Where
// something stops the game, the test usually removes the cause and checks that the way home is
// open again. Refused and Broken each run one test body over a table of cases.
struct Start : PlayedGame {};

// Pairs of a title and a text.
std::string notices(const std::vector<std::pair<std::string, std::string>>& listed) {
  std::string xml = "<announce>";
  for (const auto& [title, text] : listed) {
    // Title and text are put in as they are, so they must not contain characters that mean
    // something in XML, such as & or <.
    xml += fmt::format(
        "<notices><title_s>{}</title_s><text_s>{}</text_s><site_id_i>-1</site_id_i></notices>",
        title, text);
  }
  return xml + "</announce>";
}

// Gives a JSON list with the ids from 1 to count, odd ones called Rome and even ones
// Constantinople: servers(2) holds Rome#1 and Constantinople#2. Tests rely on this to tell from a
// name which server was chosen.
std::string servers(int count) {
  std::string list;
  for (int i = 1; i <= count; ++i) {
    list += fmt::format(R"({}{{"name": "{}#{}", "server_id": {}, "wb_town_limit": 0}})",
                        i > 1 ? "," : "", i % 2 ? "Rome" : "Constantinople", i, i);
  }
  return "[" + list + "]";
}

TEST_F(Start, LeadsToTheHomeBaseByItself) {
  // The sample player gets the tutorial value -1 in place of 0; from here to the home base the
  // test clicks nothing.
  const std::string players = *Files::read("backend/data/new_player.json");
  serve({{"new_player.json", text::replace(players, "\"tutorial\": 0", "\"tutorial\": -1")}});
  start();
  picture("1 start");
  ASSERT_TRUE(reaches("Login"));
  FrameLoop::run(0.3);
  picture("5 login");
  ASSERT_TRUE(reaches("2dtest"));
  FrameLoop::run(0.5);
  const std::string player = PlayerManager::instance()->Player->GUID;
  EXPECT_FALSE(player.empty());
  // The version is looked up under the player's GUID, so the player has to be loaded before this
  // step.
  UpdateCompatUtility::UpdateCompatBundleVersion();
  EXPECT_EQ(Settings::text("LUBV_" + player), "3.10") << "old data is repaired once";
}

TEST_F(Start, OpensAWindowWithSound) {
  serve();
  // The link leads to the running test program; the client is expected one folder above the one
  // that holds it.
  const auto tests = std::filesystem::read_symlink("/proc/self/exe").parent_path();
  // SDL's dummy drivers need neither screen nor sound card. The client is a process of its own, so
  // it gets its own data folder.
  const std::string command = fmt::format(
      "SDL_VIDEODRIVER=dummy SDL_AUDIODRIVER=dummy '{}/client' --gateway {} --data '{}/window' "
      "--until Login --frames 6000",
      tests.parent_path().string(), server->address(), Files::data());
  EXPECT_EQ(std::system(command.c_str()), 0);
}

TEST_F(Start, LetsThePlayerReadAndChoose) {
  const std::string pets =
      "Wolves, eagles and a very old tortoise defend your city from today on. Build a kennel at "
      "town center 5, feed them well, and they will remember it when the barbarians come.";
  // This reply asks for the agreement, and there are five notices and fourteen servers, so that
  // both lists have to be dragged to see their ends.
  serve({{"gateway.json", R"({"languages": "2", "HasAgreement": 1})"},
         {"notices.xml", notices({{"Welcome", "The gates of the seven hills are open."},
                                  {"New: pets", pets},
                                  {"Repairs", "On Monday from 3:00 to 3:30."},
                                  {"Thanks", "To all who have sent us what they found."},
                                  {"Last of all", "Good luck!"}})},
         {"servers.json", servers(14)}});
  start();
  Driver::waitFor("Continue");
  picture("2 news");
  Driver::drag(Vec2{600, 200}, Vec2{600, 500});
  FrameLoop::run(1);
  picture("2 news below");
  Driver::click("Continue");

  Driver::waitFor("Accept");
  picture("3 agreement");
  Driver::click("Accept");

  ASSERT_TRUE(reaches("Login"));
  Driver::waitFor("Rome");
  picture("4 servers");
  // What was shown on the way can be opened again from the login scene, and must close again to
  // leave the servers within reach.
  for (const char* const page : {"News", "User Agreement"}) {
    Driver::click(page);
    Driver::waitFor("Close");
    picture("4 " + std::string(page));
    Driver::click("Close");
  }
  // Were the last server in sight already, the drag below would prove nothing.
  EXPECT_FALSE(Driver::sees("14. server"));
  FrameLoop::run(0.5);
  Driver::drag(Vec2{600, 150}, Vec2{600, 500});
  FrameLoop::run(1);
  picture("4 servers below");
  Driver::click("14. server");
  ASSERT_TRUE(reaches("2dtest"));
}

// A store wants its players to tick a box, too.
TEST_F(Start, ShowsTheAgreementAgainToWhoHasNotTicked) {
  const Provoked errors({"The platform no sp proxy"});
  serve({{"gateway.json",
          fmt::format(R"({{"languages": "2", "HasAgreement": 1, "channel_id": "{}"}})",
                      YiJieChannelId::Ysdk)}});
  start();
  // The entry bears the same channel_id as the gateway's reply and asks for both policies to be
  // shown.
  const auto store = std::make_shared<QuvSP::ZVPlatformAssets::PlatformSetting>();
  store->site_id = PlatformConfig::SITE_ID::DEVELOP;
  store->channel_id = YiJieChannelId::Ysdk;
  store->showUserPolicy = store->showPrivacyPolicy = true;
  QuvSP::ZVPlatformAssets::Instance()->platforms.push_back(store);
  Driver::waitFor("Accept");
  Driver::click("Accept");
  // Accepting once is not enough here: the agreement comes back, and only with the box ticked does
  // the second Accept lead on to the login.
  Driver::waitFor("Accept");
  picture("3 agreement with a box");
  Driver::click("ckAgree");
  Driver::click("Accept");
  EXPECT_TRUE(reaches("Login"));
}

TEST_F(Start, PagesThatAreNoXmlHoldNobodyUp) {
  // The p element is never closed, so an XML parser has to reject the page, though it looks like
  // markup.
  const std::string page = "<html><p>Not found</html>";
  serve(
      {{"gateway.json", R"({"HasAgreement": 1})"}, {"notices.xml", page}, {"agreement.xml", page}});
  const Logged log;
  // Exactly one message is wanted: a second one would make this false again.
  const auto isRead = [&] { return log.count("these announcements cannot be shown") == 1; };
  start();
  // Which windows appear, and when, is left open: up to 100 times, half a second apart, whatever
  // button is in sight gets clicked.
  for (int i = 0; i < 100 && Scene::name() != "2dtest"; ++i) {
    FrameLoop::run(0.5);
    // Clicking Continue before the page has arrived could lead home without the message that is
    // checked at the end.
    if (Driver::sees("Continue")) FrameLoop::runUntil(isRead, 60);  // the page may come late
    for (const char* const button : {"Continue", "Accept", "Rome"}) {
      if (Driver::sees(button)) Driver::click(button);
    }
  }
  EXPECT_EQ(Scene::name(), "2dtest") << Driver::screen();
  EXPECT_TRUE(isRead());
}

// With the older login scene in place of the present one.
TEST_F(Start, AlsoRequestsOneThingAfterTheOther) {
  const std::string assets = Files::data() + "/assets", scene = assets + "/scenes/Login.json";
  // The scene is changed in a copy, because other tests use the same assets; start is then given
  // the copy as its program folder.
  std::filesystem::copy("assets", assets, std::filesystem::copy_options::recursive);
  Files::write(scene, text::replace(*Files::read(scene), "LoginModeEx", "LoginMode"));
  serve();
  start(assets);
  Driver::waitFor("Rome");
  Driver::click("Rome");
  ASSERT_TRUE(reaches("2dtest"));
  EXPECT_TRUE(PlayerManager::instance()->Player->BuildData);
}

struct Refusal {
  // The content replaces the named server file, the message is what the player must then read, and
  // the button is what he answers with.
  const char *file, *content, *message, *button;
  bool ends = false;  // the game, with that button
};

// GoogleTest finds this function by the type of its argument and names a failing case by its
// message instead of its bytes.
void PrintTo(const Refusal& refusal, std::ostream* out) { *out << refusal.message; }

struct Refused : Start, testing::WithParamInterface<Refusal> {};

// Each case goes through the same stages: serve the refusal, wait for its message, mend the file,
// press the button, and then either the game ends or the login succeeds.
TEST_P(Refused, TellsWhyAndGoesOn) {
  const Refusal& refusal = GetParam();
  serve({{refusal.file, refusal.content}});
  start();
  ASSERT_TRUE(tells(refusal.message));
  FrameLoop::run(0.5);
  // Others with the same message may run beside it, and would write the same file.
  const std::string test = testing::UnitTest::GetInstance()->current_test_info()->name();
  // The name of a test with parameters ends in a slash and its index, so "TellsWhyAndGoesOn/3"
  // adds "3" to the name of the picture.
  picture(fmt::format("6 {} {}", refusal.message, test.substr(test.rfind('/') + 1)));
  // The file has to be mended before the click, because the click may start the next attempt at
  // once.
  data.mend(refusal.file);
  Driver::click(refusal.button);
  if (refusal.ends) {
    EXPECT_TRUE(App::ending());
  } else {
    EXPECT_TRUE(reaches("2dtest"));
  }
}

// Messages are only parts of what is shown. Times are already running down when they are read: 30
// seconds appear as 29, and 600 seconds, ten minutes, as something that begins with 9.
INSTANTIATE_TEST_SUITE_P(
    Login, Refused,
    testing::Values(
        Refusal{"replies.json", R"({"api.loginDevice": {"code": 0, "login": -2}})",
                "This version is too old", "OK"},
        Refusal{"replies.json", R"({"api.loginDevice": {"code": 0, "login": -1, "left_time": 30}})",
                "Please wait 29 seconds", "OK"},
        Refusal{"replies.json",
                R"({"api.loginDevice": {"login": 5, "msg": "Closed for {0}", "type": 1,
                    "left_time": 600}})",
                "Closed for 9", "OK", true},
        Refusal{"replies.json", R"({"api.loginDevice": {"code": 9007}})", "The login failed", "OK",
                true},
        Refusal{"replies.json", R"({"api.loginDevice": {"code": 17}})", "error (17)", "OK"},
        Refusal{"replies.json", R"({"api.loginCmdCalls": {"code": 17}})", "error (17)", "OK"},
        Refusal{"replies.json", R"({"api.getAllBuildData": {"code": -17}})", "The login failed",
                "OK"},
        Refusal{"servers.json", "[]", "The login failed", "OK"}));

TEST_F(Start, OffersTheServerPlayedLast) {
  // Both replies list the same four servers, but the second also says that number 2 was played
  // last. By the rule of servers this is a Constantinople, which is therefore offered alone at
  // first.
  serve({{"servers.json", servers(4)},
         {"replies.json", fmt::format(R"({{"api.getVirtualServers":
                                          {{"code": 0, "last_play": 2, "servers": {}}}}})",
                                      servers(4))}});
  start();
  ASSERT_TRUE(reaches("Login"));
  Driver::waitFor("Other servers");
  picture("4 server");
  Driver::click("Other servers");
  Driver::waitFor("3. server");
  picture("4 servers few");
  // Looking at the other servers must not change the offer: after Back it is still the one played
  // last.
  Driver::click("Back");
  Driver::waitFor("Constantinople");
  Driver::click("Constantinople");
  ASSERT_TRUE(reaches("2dtest"));
  EXPECT_EQ(PlayerManager::instance()->Player->SERVER_ID, 2);
}

TEST_F(Start, OffersEMailAccountsOnTheirSite) {
  const Provoked errors({"Please set right languages", "The platform no sp proxy"});
  // The language is stored before the start, so that the game finds it there.
  Settings::set("language", int(LANGUAGE_ENGLISH));
  serve({{"gateway.json", R"({"HasAgreement": 0, "site_id": "Torvi_Offical"})"}});
  start();
  ASSERT_TRUE(reaches("Login"));
  Driver::waitFor("Your e-mail account");
  picture("4 e-mail");
  Driver::click("Your e-mail account");
  Driver::waitFor("New account");
  picture("4 e-mail account");
}

TEST_F(Start, WaitsForAServer) {
  const Provoked errors({"Load gateway failed"});
  serve();
  // The port is noted before the server ends, because the game keeps asking at the address it was
  // started with.
  const int port = server->port();
  server->end();
  start();
  ASSERT_TRUE(tells("The server cannot be reached"));
  picture("1 no server");
  Driver::waitFor("Report a problem", 20);
  Driver::click("Report a problem");
  EXPECT_TRUE(Driver::sees("Report a problem")) << "there may be more to report";
  // The new server is created before the old object is destroyed, so the port is free only because
  // end was called above. Nobody clicks to try again: the game has to notice the server by itself,
  // and get past its misbehaviour too.
  server = std::make_unique<RunningBackend>(port,
                                            "--game " + data.folder + " --misbehave 'cut times 2'");
  EXPECT_TRUE(reaches("2dtest"));
}

TEST_F(Start, AsksAGatewayThatRefusesAgain) {
  const Provoked errors({"Load gateway failed"});
  serve({{"gateway.json", R"({"code": 3})"}});
  start();
  ASSERT_TRUE(tells("The server cannot be reached"));
  // From here on the gateway's reply is the sample one, and the game must ask for it again without
  // a click.
  data.mend("gateway.json");
  EXPECT_TRUE(reaches("2dtest"));
}

TEST_F(Start, OffersANewerVersion) {
  const char* const newer =
      "<client><version>2.0.0</version><apkurl>file:///etc/passwd</apkurl></client>";
  serve({{"gateway.json", R"({"languages": "2", "autoUpdate": 1, "HasAgreement": 0})"},
         {"version.xml", newer}});
  start();
  ASSERT_TRUE(tells("There is a new version"));
  picture("2 version");
  Driver::click("Update");
  ASSERT_TRUE(tells("The server cannot be reached")) << "that address is no web page";
  // The next attempt reads a list that offers nothing newer, so the game goes on instead of asking
  // again.
  data.write("version.xml", "<client><version>1.0.0</version></client>");
  Driver::click("Try again");
  EXPECT_TRUE(reaches("2dtest"));
}

TEST_F(Start, NeedsNoRoomOnTheDisk) {
  const Provoked errors({"File too large", "will not remember its player"});
  // The server is started before the limit is set, since a process inherits the limits of the one
  // that starts it.
  serve();
  // By default this signal ends a process that writes beyond its limit. Ignored, the write fails
  // with an error that the game can handle.
  std::signal(SIGXFSZ, SIG_IGN);
  rlimit before{};
  getrlimit(RLIMIT_FSIZE, &before);
  // Only the soft limit becomes 0. The hard one stays, as without it the old limit could not be
  // restored.
  const rlimit none{0, before.rlim_max};
  setrlimit(RLIMIT_FSIZE, &none);
  start();
  // The results are collected first and checked after the limit is lifted: a failed ASSERT here
  // would return and leave the limit in force for later tests, and the picture needs room as well.
  const bool asked = tells("not find your city again");
  if (asked) Driver::click("OK");
  const bool arrived = reaches("2dtest"), told = tells("settings are not kept", 2);
  setrlimit(RLIMIT_FSIZE, &before);
  EXPECT_TRUE(asked && arrived && told);
  picture("8 full disk");
}

TEST_F(Start, TakesNoDamagedRecordForThePlayers) {
  const Provoked errors({"reply holds no player", "record is not taken", "this is no number"});
  // Without a key the whole part of the reply is replaced by the value, otherwise just the entry
  // with that key.
  struct {
    const char *part, *key;
    JsonValue value;
  } const cases[] = {
      {"getRoleVar", nullptr, {}},         {"getRoleVar", "gold", {}},
      {"getRoleVar", "oil", -1},           {"getRoleVar", "uid", ""},
      {"getRoleVar", "uid", true},         {"getRoleVar", "hero_list", {}},
      {"getItems", "capacity", JsonMap()}, {"getMissions", "data", JsonMap{{"cur_index", -1}}}};
  serve();
  start();
  ASSERT_TRUE(reaches("2dtest"));
  // The amount from an undamaged login is what each later round must end with.
  const int gold = PlayerManager::instance()->Player->GetGold();
  for (const auto& [part, key, value] : cases) {
    SCOPED_TRACE(fmt::format("{} {}", part, key ? key : ""));
    // Handlers are added with +=, so an earlier one would go on damaging its own part.
    ZVSnsEvent::onDecodeTrigger->clear();
    *ZVSnsEvent::onDecodeTrigger += {Owner::always(), [&](const std::shared_ptr<JsonMap>& reply) {
                                       const Value whole = reply->get(part);
                                       // The trigger also sees replies without this part, and
                                       // these must pass unchanged.
                                       if (!whole.map()) return;
                                       (key ? (**whole.get<Value::Map>())[key] : (*reply)[part]) =
                                           value;
                                     }};
    // A reset leads back to the login without starting the program anew, so all cases share one
    // run.
    SnsGlobal::instance()->GameReset(true);
    ASSERT_TRUE(reaches("Login"));
    const auto isOver = [] { return says("The login failed") || Scene::name() == "2dtest"; };
    ASSERT_TRUE(FrameLoop::runUntil(isOver, 60));
    // A damaged getRoleVar must stop the login. For the other parts either outcome is accepted, as
    // long as the game gets home in the end.
    EXPECT_TRUE(std::string_view(part) != "getRoleVar" || Scene::name() == "Login");
    // The damage has to stop before the click, or the next attempt would fail too. The handler
    // also refers to variables of this round.
    ZVSnsEvent::onDecodeTrigger->clear();
    if (Scene::name() == "Login") Driver::click("OK");
    ASSERT_TRUE(reaches("2dtest"));
    EXPECT_EQ(PlayerManager::instance()->Player->GetGold(), gold);
  }
}

// The network fails while the login is at one of its steps.
struct Fault {
  // The step is the short name of a task's class, and the words are an order that the server's
  // misbehave understands.
  const char *step, *words, *message;
  // Cases that bring about no error in the log leave this out.
  std::vector<std::string> logged = {};
};

void PrintTo(const Fault& fault, std::ostream* out) {
  *out << fault.words << " after " << fault.step;
}

struct Broken : Start, testing::WithParamInterface<Fault> {};

TEST_P(Broken, LeavesAWayOn) {
  const Fault& fault = GetParam();
  const Provoked errors(fault.logged);
  serve();
  start();
  ASSERT_TRUE(reaches("Login"));
  // With short timeouts a silent server is given up well within the 120 that the wait for the
  // message allows.
  ZVSnsProxy::Instance()->setSnsConfig("timeouts", std::vector<float>{1, 1, 1});
  LoginTaskManager& runner = *LoginTaskManager::Instance();
  ASSERT_TRUE(waitUntil([&] {
    // There may be no current task, so the pointer is checked before its type is compared.
    const auto task = runner.currentTask();
    return task && Type::required(typeid(*task)).shortName() == fault.step;
  }));
  // While the chain is paused no further step starts, so the server misbehaves before the next one
  // can send a request.
  runner.Pause();
  server->misbehave(fault.words);
  runner.Resume();
  ASSERT_TRUE(tells(fault.message, 120));
  FrameLoop::run(0.5);
  picture(fmt::format("7 {}", fault.message));
  EXPECT_EQ(Scene::name(), "Login");
  // The server must be well again before the click that repeats the login.
  server->misbehave("well");
  Driver::click("OK");
  EXPECT_TRUE(reaches("2dtest"));
}

INSTANTIATE_TEST_SUITE_P(
    Login, Broken,
    testing::Values(
        Fault{"TaskLoadSimulators", "cut", "The login failed", {"could not be downloaded"}},
        Fault{"TaskLoadSimulators",
              "garbled",
              "The login failed",
              {"cannot be read", "the compressed text is broken"}},
        Fault{"TaskLoadMusicSfx", "silent", "The server does not answer"},
        Fault{"TaskLoadMusicSfx", "garbled", "arrived damaged"}));

}  // namespace
