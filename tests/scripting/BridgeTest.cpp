// What scripts can do to the game and hear of it.
#include <gtest/gtest.h>

#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptVm.h"
#include "engine/widgets/CheckBox.h"
#include "game/map/MapPos.h"
#include "net/commands/Scmd10000.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsData.h"
#include "scripting/AppConst.h"
#include "scripting/LuaBugDefine.h"
#include "scripting/LuaObserverProxy.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelBehaviour.h"
#include "scripting/SkrelManager.h"
#include "tests/backend/RunningBackend.h"
#include "tests/engine/store/Logged.h"
#include "tests/scripting/SignedFolder.h"
#include "tutorial/QelPickMissionEvent.h"
#include "tutorial/QelTutorialData.h"

using namespace SkrelFramework;
using QuvLua::QelCsProxy;

namespace {

// Runs pieces of Lua in the game's script machine and checks what passes between them and the C++
// side. The fixture signs a copy of the script modules, switches Lua on, starts the machine and
// defines the global function hear, which notes its arguments in a string. A test then runs a
// script that hands hear to the game as a callback, sets the game going from C++ and compares what
// was noted. Signing has to follow the copying and precede the start of the machine.
struct Bridge : testing::Test {
  void SetUp() override {
    const Provoked errors({"can not find conf"});  // the scripts are no bundles
    const SignedFolder modules(Files::data() + "/assets/SkrelFramework/ZVLua");
    SignedFolder::copyModules(modules.folder);
    modules.sign();
    QelCsProxy::Instance()->InitGateway(R"({"LuaEnable": 1})");
    SkrelManager::Instance()->InitLuaEnv();
    // A space follows each value, hence the one at the end of what the tests expect. The loop uses
    // ipairs, which stops at the first nil, so arguments behind a nil are not noted.
    run("heard = '' function hear(...) for _, value in ipairs({...}) do "
        "heard = heard .. tostring(value) .. ' ' end end");
  }
  // Gives the first result as text, or else the error. Expecting "" therefore also proves that the
  // script ran through.
  static std::string run(const std::string& text) {
    const ScriptResult result = SkrelManager::Instance()->Env()->run(text, "Test");
    return result.ok() ? result.first().text() : result.error;
  }
  // Reading empties the notes, so each call gives what came since the one before.
  static std::string heard() { return run("local all = heard heard = '' return all"); }
  static void show(const std::string& name, Node* node) {
    SkrelManager::Instance()->Env()->globals()->set(name, instanceOf(node));
  }
};

}  // namespace

// Adding the same pair twice counts once, and adding nil does no harm. The name given to
// NewInstance comes ahead of the values in each notice.
TEST_F(Bridge, ObserversHearTheLastOneFirstUntilTheyFail) {
  EXPECT_EQ(run(R"(
    list = game.QuvData.LuaObserverProxy.NewInstance('data')
    local function observer(name, fails)
      local self = {name = name}
      local function told(me, data, ...)
        hear(me.name, data, ...)
        if fails then error(name) end
      end
      list:AddObserver(self, told)
      list:AddObserver(self, told)
      return self, told
    end
    observer('a')
    observer('b', true)
    c, tellC = observer('c')
    list:AddObserver(nil, nil)
    list:Notify({1, 2})
    list:RemoveObserver(c, tellC)
    list:Notify({}))"),
            "");
  // In the first round b fails after it has heard, and a still gets its turn. In the second, c has
  // been removed and b dropped for its failure, which leaves a.
  EXPECT_EQ(heard(), "c data 1 2 b data 1 2 a data 1 2 a data ");
}

TEST_F(Bridge, WidgetsAndCallbacksTellScripts) {
  Node* const node = Node::create("Box");
  auto* const box = node->add<CheckBox>();
  // The listener is fetched before the script adds its delegates to the same node, so the click
  // below reaches them.
  ClickListener& clicks = ClickListener::of(*node);
  show("node", node);
  EXPECT_EQ(run(R"(
    local assist = game.QuvLua.UiLuaAssist.AddAssist(node, game.QuvLua.CheckBoxLuaAssist)
    assist:InitEvents()
    assist:InitEvents()
    assist.LuaProxy:AddObserver({}, function(self, widget, on) hear('box', on) end)
    button = game.QuvLua.UiLuaAssist.AddAssist(node, game.QuvLua.UiCustomDelegateLuaAssist)
    for _ = 1, 2 do button:InitOneFieldDelegate(game.ClickListener, 'click', game.Node) end
    button.LuaProxy:AddObserver({}, function(self, widget, kind, clicked)
      hear(kind, clicked.name)
    end)
    return game.QuvLua.UiLuaAssist.AddAssist(node, game.QuvLua.CheckBoxLuaAssist) == assist)"),
            "True");
  // The events and the click field were each set up twice, yet one change and one click must be
  // heard once. The script's own result shows that a second AddAssist of the same kind gives back
  // the first one.
  box->checked(true);
  clicks.OnClick();
  EXPECT_EQ(heard(), "box true 2 Box ");
  run("button:ClearDelegates()");
  EXPECT_FALSE(clicks.click);
}

// OnInit calls the table's OnCreate, and clearing the references calls its LuaOnDestroy. The first
// handler added for a button stays: "second" is not heard. After the clearing a click reaches no
// script.
TEST_F(Bridge, ATableDrivesAScreen) {
  Node* const screen = Node::create("Screen");
  Node* const button = Node::create("Button", screen);
  show("button", button);
  run(R"(
    UiFixed = {name = 'fix'}
    function UiFixed:OnCreate(component)
      hear('create')
      component:AddClick(button, function(me, clicked) hear(me.name, clicked.name) end)
      component:AddClick(button, function() hear('second') end)
    end
    function UiFixed:LuaOnDestroy() hear('destroy') end)");
  screen->add<SkrelBehaviour>()->OnInit(
      SkrelManager::Instance()->Env()->globals()->table("UiFixed"), nullptr);
  button->send("OnClick");
  SkrelManager::Instance()->ClearXMonoReferences();
  button->send("OnClick");
  EXPECT_EQ(heard(), "create fix Button destroy ");
}

// The tween goes from 0 to 10 in one second, so after 0.6 seconds it stands near 6; the tolerance
// allows for the length of a frame. By then the call at 0.5 has come, and the one at 0.1, stopped
// at once, has not. After 1.2 seconds the value is exactly 10, not 12, and the end is told once.
TEST_F(Bridge, ValuesAndCallsComeWithTime) {
  run(R"(
    local tweens = game.TweenUtils
    local tween = tweens.TweenFloat(0, 10, 1, function(value) last = value end)
    tweens.OnComplete(tween, hear, 'complete')
    local proxy = game.QuvLua.QelCsProxy.Instance()
    proxy:LuaLaterCall(0.5, hear, 'later', 1)
    proxy:StopCoroutine(proxy:LuaLaterCall(0.1, hear, 'stopped', 1)))");
  FrameLoop::run(0.6);
  EXPECT_EQ(heard(), "later 1 ");
  const float half = std::stof(run("return last"));
  EXPECT_NEAR(half, 6, 0.5);
  FrameLoop::run(0.6);
  EXPECT_EQ(heard(), "complete ");
  EXPECT_EQ(run("return last"), "10");
}

TEST_F(Bridge, TheGameServerSendsScriptsThatAreSigned) {
  const Provoked errors({"a script that the game server sent is not used", "oh dear", "chunk"});
  QelCsProxy::Instance()->InitLuaProxy();
  // The message has to count as received even when its content is refused or its script fails, so
  // this is checked for the wrong ones too.
  const auto send = [](const char* name, const std::string& arguments) {
    const auto command = std::make_shared<protocol::s2c::Scmd30666>();
    command->a_api_name = name;
    command->b_json_args = arguments;
    EXPECT_TRUE(QelCsProxy::Instance()->OnSocketMessageReceived(command, nullptr));
  };
  const SignedFolder keys(Files::data() + "/keys");
  // The signature covers the text of the action alone, not the JSON around it.
  const auto script = [&](const std::string& action) {
    return VqJson::RuntimeJSON::jsonEncode(
        JsonMap{{"action", action}, {"signature", keys.signatureOf(action)}});
  };
  // The first eight are no proper command or carry no proper signature. In the ninth the action
  // was changed after signing. The last two are signed correctly, but one does not compile and the
  // other raises an error.
  const std::string wrong[] = {"",
                               "{",
                               "null",
                               "[1]",
                               "7",
                               R"({"action": {"a": 1}})",
                               R"({"action": "hear(1) "})",
                               R"({"action": "hear(1) ", "signature": [2]})",
                               text::replace(script("hear(1)"), "hear", "print"),
                               script("hear("),
                               script("error('oh dear')")};
  for (const std::string& arguments : wrong) send("LuaCmd", arguments);
  EXPECT_EQ(heard(), "");
  send("LuaCmd", script("hear('signed')"));
  EXPECT_EQ(heard(), "signed ");

  // Names other than LuaCmd go to QelLuaProxy.OnSocketReceived with their text unparsed, so even a
  // lone brace arrives. Neither a missing function nor an error inside it may disturb the game.
  send("Notice", "{");  // the scripts of this test have no function for it
  run("function QelLuaProxy.OnSocketReceived(...) hear(...) error('oh dear') end");
  send("Notice", "{");
  EXPECT_EQ(heard(), "Notice { ");
}

// Squares of 3 at 0,0 and 2,2 share the cell 2,2, while one at 3,0 begins just past the cells 0 to
// 2. The last pair coincides but lies wholly at negative x, from -5 to -3, and does not count.
TEST_F(Bridge, OverlappingRectanglesShareACell) {
  const std::pair<std::vector<MapRect>, bool> cases[] = {
      {{}, false},
      {{{{0, 0}, 3, 3}, {{2, 2}, 3, 3}}, true},
      {{{{0, 0}, 3, 3}, {{3, 0}, 3, 3}}, false},
      {{{{-5, 50}, 3, 3}, {{-5, 50}, 3, 3}}, false}};
  for (const auto& [rects, overlap] : cases)
    EXPECT_EQ(QelCsProxy::Instance()->HasOverlapBuildings(rects), overlap);
}

TEST_F(Bridge, ScriptsSendRequestsAndSeeAll) {
  const RunningBackend backend;
  ZVSnsProxy::Instance();
  // A frame passes before the address is set, so nothing that the proxy does in its first frame
  // can replace it afterwards.
  FrameLoop::frame(0.01);
  ZVSnsProxy::Instance()->setSnsConfig("serverUrl", backend.address("run.php"));
  QelCsProxy::Instance()->InitLuaProxy();
  run(R"(
    local proxy = game.QuvLua.QelCsProxy.Instance()
    proxy:SendSnsLuaEvent('{"api_name": "api.getServerTS"}', function(me, code, reply)
      hear(me.name, code, reply:match('"code" *: *%d+'))
    end, {name = 'me'})
    request = game.QuvLua.ZVCustomLuaEvent()
    request:SetApi('api.getServerTS')
    request.LuaProxy:AddObserver({}, function(_, evt, step) hear(step, evt == request) end)
    game.ZVSnsProxy.Instance():addToSendQueue(request))");
  // The number 4 is the last step of the second request, so by then both are done. This looks at
  // the notes without emptying them.
  EXPECT_TRUE(
      FrameLoop::runUntil([] { return run("return heard:find('4') ~= nil") == "True"; }, 20));
  EXPECT_EQ(heard(), "me 0 \"code\":0 1 true 2 true 3 true 4 true ");
  // The second request is announced after the first has been answered: they go out one by one.
  EXPECT_EQ(run("return QelLuaProxy.heard"),
            " before api.getServerTS reply api.getServerTS0 before api.getServerTS"
            " reply api.getServerTS0");
  EXPECT_EQ(run("return request.LuaSendData.from"), "scripts");
}

TEST_F(Bridge, HasTheScreensThatStandBesideTheScripts) {
  Files::application("assets");
  QelCsProxy& game = *QelCsProxy::Instance();
  ASSERT_TRUE(game.IsLuaOnline());
  EXPECT_FALSE(game.HasAssetBundle("Pets/AtlasUis"));
  // The name is sought in lower case with an ending added. The content is no bundle, so the file's
  // presence is what counts.
  Files::write(AppConst::AppPersistentDataPath() + "pets/atlasuis.corvu3d", "sent");
  EXPECT_TRUE(game.HasAssetBundle("Pets/AtlasUis"));
}

TEST_F(Bridge, LetsScriptsSetTheirSwitches) {
  EXPECT_EQ(run("game.QuvLua.LuaBugDefine.FixedUIPetRaidMap = 1 "
                "return game.QuvLua.LuaBugDefine.FixedUIPetRaidMap"),
            "1");
  // The switch is static and would stay at 1 for the tests that follow.
  QuvLua::LuaBugDefine::FixedUIPetRaidMap = -1;
}

TEST_F(Bridge, TellsScriptsOfTheMissions) {
  run("game.QelTut.QelTutorialManager.Instance():LuaLoadTutorialData("
      "function(data) hear(#data.missions) end)");
  // The answer is built by hand in place of one from a server. Its single mission is the 1 that
  // the script hears.
  const auto answer = std::make_shared<QelTut::QelGetTutorialDataEvent>();
  answer->snsData->recvData =
      VqJson::RuntimeJSON::jsonDecode(R"({"missions": [{"id": "farms", "progress": 2}]})")
          .as<std::shared_ptr<JsonMap>>();
  answer->OnReceived();
  EXPECT_EQ(heard(), "1 ");
}
