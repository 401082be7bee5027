// Before the login a developer binds an account by e-mail, then plays as another device.
#include <gtest/gtest.h>

#include "boot/start/ServerConfig.h"
#include "devtools/panels/EmailDebugLogin.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "tests/boot/PlayedGame.h"

// Plays the developers' login by e-mail, with refusals and successes, and the way through the
// version check. The server's replies stand in a file that is rewritten before each press of the
// button, so one test can go from a refusal to a success. Both tests put the debug scene in the
// place of the login before the game starts.
struct DebugLogin : PlayedGame {
  void bind(const std::string& account, const std::string& binding) {
    // Doubled braces print as single ones. The file must be written before the click, which sets
    // off the request.
    data.write("replies.json",
               fmt::format(R"({{"account": {}, "api.emailLogin": {}}})", account, binding));
    Driver::click("btnEmail");
  }
};

TEST_F(DebugLogin, BindsAnAccountAndPlaysAsAnotherDevice) {
  serve();
  Scene::instead("Login", "DebugLogin");
  start();
  ASSERT_TRUE(reaches("DebugLogin"));
  // Sends the account request to the test's server, where the "account" entry of the replies
  // answers it. It has to be set before the button is pressed.
  AssetsHelper::Instance()->SvConfig()->platformCf.email_url = server->address("account");
  std::string account;  // that was sent on
  // Catches the id with which the game goes on, to show that the uid of the account reply, 123, is
  // the one passed along.
  ZVSnsProxy::Instance()->addListener(
      {Owner::always(), [&](const std::shared_ptr<ZVSnsEvent>& evt) {
         account = evt->LuaSendData()->get("sns_uid").text();
         return true;
       }});

  Driver::click("btnEmail");
  EXPECT_TRUE(tells("empty", 5)) << "nothing was typed";
  Driver::click("txtEmail");
  Driver::type("Dev@Example.com");
  Driver::click("txtPassword");
  Driver::type("Secret1");
  bind(R"({"code": 1, "error_desc": "no such account"})", "{}");
  EXPECT_TRUE(tells("->no such account"));
  // The account is found but binding it fails with -5. The login must go on with 123 all the same,
  // just without the message of success.
  bind(R"({"code": 0, "uid": "123"})", R"({"code": -5})");
  ASSERT_TRUE(FrameLoop::runUntil([&] { return account == "123"; }, 20));
  EXPECT_FALSE(says("绑定邮箱成功")) << "the binding was refused";
  EXPECT_FALSE(Scene::first<EmailDebugLogin>()) << "it closes after the login";

  data.mend("replies.json");
  // What is typed here becomes the end of the device id, as the check of DT_ID shows.
  Driver::click("txtHardID");
  Driver::type("X");
  Driver::click("Level editor");
  ASSERT_TRUE(reaches("Login"));
  EXPECT_TRUE(SnsGlobal::instance()->isEditMode);
  EXPECT_TRUE(PlayerManager::instance()->Player->DT_ID.ends_with("X"));
  ASSERT_TRUE(reaches("2dtest"));
}

TEST_F(DebugLogin, ChecksAnotherVersionAndComesBack) {
  serve();
  Scene::instead("Login", "DebugLogin");
  start();
  ASSERT_TRUE(reaches("DebugLogin"));
  FrameLoop::run(0.5);
  Driver::click(Vec2{20, 680});  // "Go"
  ASSERT_TRUE(reaches("VersionCheck"));
  EXPECT_TRUE(reaches("2dtest"));
}
