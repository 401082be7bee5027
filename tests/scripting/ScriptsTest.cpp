// Scripts on their way from the script server into the machine, and the calls between them and the
// game.
#include <gtest/gtest.h>

#include "engine/device/App.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptVm.h"
#include "engine/time/FrameLoop.h"
#include "scripting/LuaSwapDataManager.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelGameUpdater.h"
#include "scripting/SkrelManager.h"
#include "tests/engine/store/Logged.h"
#include "tests/engine/web/Peer.h"
#include "tests/scripting/SignedFolder.h"

using namespace SkrelFramework;
using QuvLua::QelCsProxy;

namespace {

// Serves a folder of signed scripts over HTTP, lets the game's updater fetch them and checks which
// files end up in its own folder and what the Lua machine does with them. Tests change the offered
// folder, sign it, run update and read the result back as files or as Lua values. Signing comes
// after the last change, unless a test wants the signature not to fit. The fixture also counts
// requests, to show what was not fetched.
struct Scripts : testing::Test {
  void SetUp() override {
    App::info().version = "1.2";
    Files::packaged(Files::data() + "/packaged");
    *AppConst::WebUrl = server.address("/scripts/");
  }
  // Runs an update to its end; gives what it told last.
  std::string update(int mode = 1) {
    auto* const updater = SkrelManager::Instance()->node().add<SkrelGameUpdater>();
    bool done = false;
    std::string last;
    progress.clear();
    updater->StartGameResCheck({Owner::always(),
                                [&](MsgLoadRes& notice) {
                                  done = notice.isDone;
                                  last = notice.message;
                                  if (last.starts_with("downloading"))
                                    progress.push_back(notice.progress);
                                }},
                               mode);
    EXPECT_TRUE(FrameLoop::runUntil([&] { return done; }, 20));
    updater->destroy();
    return last;
  }
  // "none" stands for a file that does not exist, which sets it apart from an empty one.
  std::string script(const std::string& name) {
    return Files::read(AppConst::AppPersistentDataPath() + name).value_or("none");
  }
  Value global(const std::string& text) {
    return SkrelManager::Instance()->Env()->run("return " + text, "Test").first();
  }

  // Declared before the server, whose handler reads it, so the server is ended first.
  SignedFolder offered{Files::data() + "/server"};
  std::vector<float> progress;
  // Atomic, as the handler may run in another thread than the test.
  std::atomic<int> requests = 0;
  Peer server{[this](Peer::Link& link) {
    const std::string request = readRequest(link);
    // The 9 is the length of "/scripts/". From "GET /scripts/lua/x.txt HTTP/1.1" the name up to
    // the next space is "lua/x.txt".
    const std::size_t name = request.find("/scripts/") + 9;
    const auto file =
        Files::read(offered.folder + "/" + request.substr(name, request.find(' ', name) - name));
    ++requests;
    reply(link, file ? "200 OK" : "404 Not Found", file.value_or(""));
  }};
};

}  // namespace

TEST_F(Scripts, ArriveFromTheServerAndTalkWithTheGame) {
  const Provoked errors({"the script bundle gone is left out"});
  offered.addModules();
  const std::string list = offered.folder + "/lua/LuaBuildConf.txt";
  // Adds a bundle to the list that the server does not have. It must be left out with an error
  // while the others still load.
  Files::write(list, text::replace(*Files::read(list), "]", R"(, "gone"])"));
  offered.sign();
  EXPECT_EQ(update(), "更新完成!!");
  QelCsProxy& proxy = *QelCsProxy::Instance();
  proxy.InitGateway(R"({"LuaEnable": 1})");
  SkrelManager::Instance()->InitLuaEnv();
  proxy.InitLuaProxy();
  EXPECT_EQ(global("started"), Value(true));

  proxy.EnterBattleMode();
  proxy.ChangedGameMode(7);
  // The script strings together the modes it is told: 3 from EnterBattleMode, then the 7.
  EXPECT_EQ(global("QelLuaProxy.modes"), Value("37"));
  EXPECT_EQ(proxy.GetLuaConf("Sneer"), 1);
  EXPECT_EQ(proxy.GetLuaConf("Other"), 0);
  // The scripts leave this list for the game, which must get it back as a vector of int.
  const auto army =
      QuvData::LuaSwapDataManager::Instance()->GetCustomData<std::vector<int>>("AvailableArmy");
  ASSERT_TRUE(army);
  EXPECT_EQ(*army, (std::vector<int>{101, 102}));

  std::vector<int> answers;
  proxy.OpenFirstGameNotice(
      {Owner::always(), [&](const auto& answer) { answers.push_back(answer->result); }});
  EXPECT_EQ(answers, std::vector<int>{3}) << "one answer is told";

  // Lists become tables that count from 1, so the second entry of the inner list, 7, is at 2
  // within 2.
  const auto table = proxy.NewLuaTable(ValueList{5, ValueList{6, 7}, ValueMap{{"a", 8}}});
  EXPECT_EQ(table->get(1), Value(5));
  EXPECT_EQ(table->table(2)->get(2), Value(7));
  EXPECT_EQ(table->table(3)->get("a"), Value(8));
}

TEST_F(Scripts, OnlyWhatHasChangedIsFetched) {
  for (const char* name : {"a.txt", "b.txt", "deep/c.txt", "d.txt"})
    Files::write(offered.folder + "/" + name, name);
  offered.sign();
  update();
  // Told before each of the four files: 0/4, 1/4, 2/4 and 3/4. The finished state comes with the
  // last message instead.
  EXPECT_EQ(progress, (std::vector<float>{0, 0.25f, 0.5f, 0.75f}));
  EXPECT_EQ(script("deep/c.txt"), "deep/c.txt");
  requests = 0;
  Files::write(offered.folder + "/b.txt", "new");
  offered.sign();
  EXPECT_EQ(update(), "更新完成!!");
  EXPECT_EQ(script("b.txt"), "new");
  // The lists are files.txt and files.signed. The three unchanged files are not asked for again.
  EXPECT_EQ(requests, 3) << "two lists and a file";
  requests = 0;
  EXPECT_EQ(update(0), "更新完成!!");
  EXPECT_EQ(requests, 0);
}

TEST_F(Scripts, TheOldOnesStayUntilAllNewOnesAreThereAndSigned) {
  const Provoked errors({"b.txt is not used", "files.signed is not used", "files.txt is not used",
                         "not brought up to date", "cannot write"});
  const auto offer = [&](const std::string& content) {
    for (const char* name : {"a.txt", "b.txt"}) Files::write(offered.folder + "/" + name, content);
    offered.sign();
  };
  offer("old");
  update();
  // Each fault is made after a fresh, signed offer, so they do not add up. The last one puts a
  // signature of another text ahead of the right one.
  const std::pair<const char*, std::function<void()>> faults[] = {
      {"a file is missing", [&] { Files::remove(offered.folder + "/b.txt"); }},
      {"a file is another one", [&] { Files::write(offered.folder + "/b.txt", "bad"); }},
      {"the list is another one", [&] { Files::write(offered.folder + "/files.txt", "a.txt|0"); }},
      {"nothing is signed", [&] { Files::remove(offered.folder + "/files.signed"); }},
      {"somebody else has signed", [&] {
         Files::write(
             offered.folder + "/files.signed",
             offered.signatureOf("x") + "\n" + *Files::read(offered.folder + "/files.signed"));
       }}};
  for (const auto& [fault, make] : faults) {
    offer("new");
    make();
    // The first 16 letters are the fixed part of the message.
    EXPECT_EQ(update().substr(0, 16), "Load File failed") << fault;
    // Even where just b.txt is at fault, a.txt must not be replaced: "newold" would be a mixture.
    EXPECT_EQ(script("a.txt") + script("b.txt"), "oldold") << fault;
  }
  offer("new");
  update();
  EXPECT_EQ(script("a.txt") + script("b.txt"), "newnew");

  offer("newest");
  // A folder that is not empty stands where the new b.txt would be written, so the exchange fails
  // midway. Having no scripts is then better than having some of each version.
  Files::makeFolder(AppConst::AppPersistentDataPath() + "b.txt.new/in the way");
  update();
  update(0);
  EXPECT_EQ(script("a.txt") + script("b.txt"), "nonenone") << "they belong together";
}

TEST_F(Scripts, ANewVersionOfTheProgramBringsItsOwn) {
  const SignedFolder package(Files::packaged());
  Files::write(package.folder + "/lua/x.txt", "packaged");
  package.sign();
  // Left from before, and not part of the package, so the first update must remove it.
  Files::write(AppConst::AppPersistentDataPath() + "old.txt", "");
  update(0);
  EXPECT_EQ(script("lua/x.txt"), "packaged");
  EXPECT_EQ(script("old.txt"), "none");
  // Within the same version a downloaded script outlasts the packaged one. Once the version
  // changes, the package wins again.
  Files::write(AppConst::AppPersistentDataPath() + "lua/x.txt", "downloaded");
  update(0);
  EXPECT_EQ(script("lua/x.txt"), "downloaded");
  App::info().version = "1.3";
  update(0);
  EXPECT_EQ(script("lua/x.txt"), "packaged");
}

// Without a signature the module is refused, and so is one changed after signing. The same text as
// was signed is accepted again, which also shows that an earlier refusal is not remembered.
TEST_F(Scripts, RunOnlyWhenTheyAreSigned) {
  const Provoked errors({"Sum.lua.txt is not used", "there is no module", "can not find conf"});
  const SignedFolder loose(Files::application() + "/SkrelFramework/ZVLua");
  QelCsProxy::Instance()->InitGateway(R"({"LuaEnable": 1})");
  SkrelManager::Instance()->InitLuaEnv();
  const auto call = [&] {
    return QelCsProxy::Instance()->CallModuleMethod("Util.Sum", "of", {2, 3});
  };
  Files::write(loose.folder + "/Util/Sum.lua.txt", "return {of = function(a, b) return a + b end}");
  EXPECT_TRUE(call().empty());
  loose.sign();
  Files::write(loose.folder + "/Util/Sum.lua.txt", "return {of = function() return 0 end}");
  EXPECT_TRUE(call().empty());
  Files::write(loose.folder + "/Util/Sum.lua.txt", "return {of = function(a, b) return a + b end}");
  EXPECT_EQ(call(), ValueList{5});
}

TEST_F(Scripts, OffMeansThatNothingIsCalled) {
  QelCsProxy& proxy = *QelCsProxy::Instance();
  // A reply that says nothing of LuaEnable counts as one that turns it off. Every call must then
  // do nothing, even with no callback given.
  for (const char* reply : {"{}", R"({"LuaEnable": 0, "HasLuaInAppStore": 2, "InReview": 1})"}) {
    proxy.InitGateway(reply);
    proxy.InitLuaProxy();
    proxy.EnterBattleMode();
    proxy.OpenFirstGameNotice(nullptr);
    EXPECT_FALSE(proxy.IsLuaOnline() || proxy.LuaProxy() || proxy.NewLuaTable());
    EXPECT_EQ(proxy.GetLuaConf("Sneer"), 0);
    EXPECT_TRUE(proxy.CallModuleMethod("Main", "Main").empty());
  }
  // The other switches of the reply are kept although Lua is off.
  EXPECT_EQ(proxy.HasLuaInAppStore(), 2);
  EXPECT_TRUE(proxy.InReview());
}
