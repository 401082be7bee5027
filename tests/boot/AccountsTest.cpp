// Accounts beside the login of the device: what the player types, what the servers answer, and what
// the player keeps when they refuse.
#include <gtest/gtest.h>

#include "boot/accounts/CustomLoginView.h"
#include "boot/accounts/EMailManager.h"
#include "boot/accounts/PlayerBindingManager.h"
#include "boot/login/LoginTaskManager.h"
#include "boot/start/ServerConfig.h"
#include "engine/store/Codecs.h"
#include "engine/store/SecretStore.h"
#include "engine/store/Settings.h"
#include "engine/widgets/TextInput.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/backend/Game.h"
#include "tests/boot/PlayedGame.h"
#include "tests/engine/store/Logged.h"

namespace {

// Plays the ways into an account as a player would, typing into the windows of a running game, and
// checks both what the game tells and what it keeps. The fixture starts the game against a test
// server, waits for the login screen and pauses the login tasks. A test then sets the server's
// answers before the click that asks for them, and runs frames until the outcome shows. The phone
// test serves its own gateway settings and starts the game itself, and the last test needs no
// server.
struct Accounts : PlayedGame {
  void SetUp() override {
    serve();
    start();
    ASSERT_TRUE(reaches("Login"));
    FrameLoop::run(0.1);
    LoginTaskManager::Instance()->Pause();
  }
  // The server's answers from now on, by operation.
  void answer(const std::string& replies) const { data.write("replies.json", replies); }
};

// Three answers follow each other: a refusal, a success without a device_id and a success with
// one. Only the last may end the binding and change the player. The refusal carries the device_id
// "wrong" on purpose, to show that it is not taken over when the code is an error.
TEST_F(Accounts, AWrongPasswordChangesNothing) {
  const std::string device = player().DT_ID;
  bool in = false;
  const Ref<PlayerBindingManager> accounts = PlayerBindingManager::instance();
  answer(R"({"api.playerLogin": {"code": -1102, "device_id": "wrong"}})");
  accounts->OpenLogin();
  accounts->bindingOver = {Owner::always(), [&] { in = true; }};
  FrameLoop::run(0.3);
  picture("9 account");
  Driver::click("txtUser");
  Driver::type("Caesar");
  Driver::click("txtPassword");
  Driver::type("veni");
  Driver::click("btnConfirm");
  ASSERT_TRUE(tells("The login failed"));
  picture("9 account refused");
  EXPECT_FALSE(in);
  EXPECT_EQ(player().DT_ID, device);

  answer(R"({"api.playerLogin": {"code": 0}})");  // it does not say whose city that is
  Driver::click("txtPassword");
  Driver::type("vidi");
  Driver::click("btnConfirm");
  FrameLoop::run(2);
  EXPECT_FALSE(in);
  EXPECT_EQ(player().DT_ID, device);

  answer(R"({"api.playerLogin": {"code": 0, "device_id": "his", "Email_url": "-1"}})");
  Driver::click("txtPassword");
  Driver::type("vidi");
  Driver::click("btnConfirm");
  // Waits for the callback rather than for a fixed time, since the player's new identity is
  // checked right after it.
  ASSERT_TRUE(FrameLoop::runUntil([&] { return in; }, 20));
  EXPECT_EQ(player().DT_ID, "his");
  EXPECT_EQ(player().USER_NAME, "Caesar");
}

// What binds a game to an e-mail account: the form that the account server takes, the question when
// the account has a game already, and the switch to that.
TEST_F(Accounts, AnEmailAccountBringsItsOwnGame) {
  // Sends the e-mail login to the test server, where the reply named "account" stands for the
  // account server. This has to be set before the window asks for it.
  AssetsHelper::Instance()->SvConfig()->platformCf.email_url = server->address("account");
  // The account is known (uid "mail7") and already bound to another game, "1234", which brings up
  // the question about loading that city. The last reply refuses the switch, so the player agrees
  // twice and still has to end up not enrolled.
  answer(R"({"account": {"code": 0, "uid": "mail7"},
             "api.loginSocial": {"code": 0, "sns_bind": true, "same": false, "login": true,
                                 "sns_bind_uid": "1234", "device_bind_sns": false},
             "api.updateDeviceToken": {"code": -5}})");
  EMailManager::instance()->Open();
  FrameLoop::run(0.3);
  picture("9 e-mail");
  Driver::click("txtEmail");
  // The spaces around the address and its capitals are deliberate: such input has to get through
  // the form as well.
  Driver::type(" Caesar@Rome.com ");
  // The form asks for the password twice, and both fields get the same text.
  for (const char* const field : {"txtPassword", "txtPassword2"}) {
    Driver::click(field);
    Driver::type("Veni");
  }
  Driver::click("Bind");
  ASSERT_TRUE(tells("Load the city of this account?"));
  picture("9 e-mail known");
  Driver::click("OK");
  ASSERT_TRUE(tells("Your present city will be lost"));
  Driver::click("OK");
  ASSERT_TRUE(tells("Binding Failed")) << "the server refused the switch";
  EXPECT_FALSE(BaseEmail::IsEnroll());
}

TEST_F(Accounts, RemembersALoginOnlyEncrypted) {
  const std::string typed = R"({"email": "a@b.com", "password": "vici"})";
  // The older form of a remembered login: compressed and written as base64, which anyone can undo
  // without a key. It has to be in the settings before the view opens, because opening is what
  // reads it, moves it to the SecretStore and deletes the old entry.
  Settings::set("UserId", codec::base64(ZVSnsProxy::CompressString(typed)));
  const Ref<ZVTools::CustomLoginView> view = ZVTools::CustomLoginView::Instance();
  view->Open();
  EXPECT_EQ(view->txtPassword->text(), "vici") << "as older clients have kept it";
  EXPECT_FALSE(Settings::has("UserId"));
  EXPECT_NE(SecretStore::read("UserId").find("vici"), std::string::npos);
}

// A channel without a login of its own: the phone proves who registers, and who has forgotten the
// password.
TEST_F(PlayedGame, APhoneNumberLeadsToTheSameCityOnEachDevice) {
  const Provoked errors({"QuvInit I have a platform proxy"});
  serve({{"gateway.json", R"({"languages": "2", "site_id": 4001, "useAgentAccount": true})"}});
  start();
  const auto fill = [](const char* field, const std::string& typed) {
    Driver::waitFor(field);  // the server may still be asked
    Driver::click(field);
    Driver::type(typed);
  };
  // Waits for the message that the server leaves as a file for this number, and deletes it so that
  // a later call cannot take the same code again. The code is the six characters before the last
  // one: a text that ends in "482913" and one more character gives "482913".
  const auto sentCode = [&] {
    std::string sent;
    FrameLoop::runUntil(
        [&] {
          sent = Files::read(Files::data() + "/backend/phones/13812345678.txt").value_or("");
          return !sent.empty();
        },
        20);
    Files::remove(Files::data() + "/backend/phones/13812345678.txt");
    return sent.substr(sent.size() - 7, 6);
  };
  ASSERT_TRUE(FrameLoop::runUntil([] { return Driver::sees("Login/btnRegister"); }, 60));
  picture("9 phone login");
  Driver::click("Login/btnRegister");
  fill("Register/txtUser", "13812345678");
  fill("Register/txtPass", "veni");
  Driver::click("Register/btnCode");
  const std::string code = sentCode();
  // A wrong code comes first, to show that registration is refused and the same window can then be
  // used again.
  fill("Register/txtCode", "000000");
  Driver::click("Register/btnConfirm");
  ASSERT_TRUE(tells("The code is wrong"));
  picture("9 phone registers");
  // The field still holds "000000" and typing adds to it, so six backspaces clear it before the
  // right code.
  fill("Register/txtCode", std::string(6, '\b') + code);
  Driver::click("Register/btnConfirm");
  ASSERT_TRUE(reaches("Login"));
  const std::string city = PlayerManager::instance()->Player->DT_ID;
  EXPECT_NE(SecretStore::read("jinyaoshikeys").find("veni"), std::string::npos);

  // Each call is another device that talks to the same server directly, without windows. It shares
  // nothing with the running game, so a matching city can only come from the server's own record
  // of the number.
  const auto phone = [&](const char* operation, const std::string& password) {
    Game device(*server);
    return device.call(operation, {{"mobile", "13812345678"}, {"password", password}});
  };
  // The wrong password is refused, the right one leads to the city of the first device, and a new
  // password is not accepted on the number alone.
  EXPECT_NE(phone("social.login", "vidi").get("code"), Value(0));
  EXPECT_EQ(phone("social.login", "veni").get("device_id"), Value(city));
  EXPECT_NE(phone("social.reset", "vidi").get("code"), Value(0)) << "without a code";
}

TEST(EmailAccount, TakesAddressesAndMobileNumbers) {
  const EMailManager* const accounts = Node::create("Accounts")->add<EMailManager>();
  // An address needs a name, an @ and a dot in its domain, and the name may use other scripts. The
  // number is taken with a leading 1, but not when the same digits start with 2.
  const std::pair<const char*, bool> cases[] = {{"a.b-c@rome.com", true}, {"13812345678", true},
                                                {"a@b", false},           {"rome.com", false},
                                                {"23812345678", false},   {"凯撒@rome.com", true}};
  for (const auto& [typed, valid] : cases) EXPECT_EQ(accounts->IsValidEmail(typed), valid) << typed;
}

}  // namespace
