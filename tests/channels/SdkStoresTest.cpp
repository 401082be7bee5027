// The stores whose SDK answers through the native bridge: what each makes of its answers.
#include "boot/login/LocalStorageUtility.h"
#include "channels/stores/BaiduProxy.h"
#include "channels/stores/HuaweiProxy.h"
#include "channels/stores/OfficalProxy.h"
#include "channels/stores/OppoProxy.h"
#include "channels/stores/QihooProxy.h"
#include "channels/stores/XiaomiProxy.h"
#include "channels/stores/YYBProxy.h"
#include "channels/stores/YsdkProxy.h"
#include "core/files/ZVCryptographyHelper.h"
#include "engine/store/Settings.h"
#include "tests/channels/StoreTest.h"
#include "tests/engine/store/Logged.h"

using namespace QuvSP;

namespace {

// Lets each store talk to a native object that only notes its calls, and plays that object's
// answers by handing JSON messages to the store. A login is judged by the account in
// `global->GUID91`, a payment by the noted "Pay" and by the forms the service received. Tests read
// the calls with called(), which empties them, so each check sees only what happened since the
// last one.
struct SdkStores : StoreTest {
  SdkStores() {
    // One reply serves all stores, as each picks its own field: Lenovo logs in with "a1" from
    // accountId, Qihoo with "q1" from data.
    reply = R"({"code": 0, "accountId": "a1", "data": {"id": "q1"}, "adult": 409})";
    const char* const sdk = "com.mostrelYijie.vendralor.ZVSdk";
    // "Instance" answers with "sdk", the name under which the other functions are registered.
    NativeBridge::add(sdk, "Instance", [](const auto&) { return Value("sdk"); });
    NativeBridge::add("sdk", "GetChannelId", [](const auto&) { return Value("c1"); });
    note("sdk", {"InitSdk", "GameLogin", "GameLogout", "GameExit", "GameCertification",
                 "OnUserAgreementResult", "SavePlayerInfo", "Pay", "SetCustomProducts",
                 "OnFirstGameNoticeResult"});
    settings().login_check_url = service.address("/check");
  }
  // The cast is not checked, so the type must be one derived from ZVSdkAdapter.
  ZVSdkAdapter& make(const Type& store) {
    return *static_cast<ZVSdkAdapter*>(Node::create("Store")->add(store));
  }
  // Adds the outer braces, so callers pass the bare fields.
  static void answer(ZVSdkAdapter& store, const std::string& fields) {
    store.OnNativeMessageReceived("{" + fields + "}");
  }
};

}  // namespace

TEST_F(SdkStores, TurnAnswersIntoLogins) {
  const Provoked errors({"there is no scene named \"Login\""});
  const std::string device = ZVTools::LocalStorageUtility::Instance()->DeviceID();
  // The columns are the native calls after a failed login, the account with isauth 0, the account
  // with isauth 1, and the calls that follow a login. An empty account means that no login may
  // happen: Vivo ignores p1 with isauth 0, while Huawei takes it either way.
  const struct {
    const Type& store;
    std::string afterFailure, unverified, verified, furtherCalls;
  } cases[] = {{typeOf<BaiduProxy>(), "", "", "p1", ""},
               {typeOf<HuaweiProxy>(), "", "p1", "p1", ""},
               {typeOf<JinliProxy>(), "GameLogin ", "", "a1", ""},
               {typeOf<LenovoProxy>(), "GameLogin ", "", "a1", ""},
               {typeOf<MeizuProxy>(), "GameLogin ", "", "p1", ""},
               {typeOf<OfficalProxy>(), "GameLogin ", "", device, ""},
               {typeOf<OppoProxy>(), "GameLogin ", "", "p1", ""},
               {typeOf<QihooProxy>(), "GameLogin ", "q1", "q1", ""},
               {typeOf<UcProxy>(), "GameLogin ", "a1", "a1", ""},
               {typeOf<VivoProxy>(), "GameLogin ", "", "p1", ""},
               {typeOf<XiaomiProxy>(), "OnUserAgreementResult(False) GameLogin ", "", "p1",
                "GameCertification "},
               {typeOf<YsdkProxy>(), "", "", "p1", ""}};
  for (const auto& [type, afterFailure, unverified, verified, furtherCalls] : cases) {
    for (const auto& [isauth, account] : {std::pair(0, unverified), std::pair(1, verified)}) {
      ZVSdkAdapter& store = make(type);
      global->GUID91 = "";
      answer(store, R"("api_name": "GameLogin", "code": 3)");
      // Long enough for the stores that ask for the login again after a failure to have done so.
      FrameLoop::run(0.6);
      EXPECT_EQ(called(), afterFailure) << type.name;
      answer(store,
             fmt::format(R"("api_name": "GameLogin", "playerid": "p1", "isauth": {})", isauth));
      // With no account expected this only waits a moment to see that none comes.
      FrameLoop::runUntil([&] { return !global->GUID91.empty(); }, account.empty() ? 0.1 : 5);
      EXPECT_EQ(global->GUID91, account) << type.name << isauth;
      EXPECT_EQ(called(), account.empty() ? "" : furtherCalls) << type.name;
      // Removed before the next round makes another store of the same type.
      store.node().destroy();
    }
  }
}

TEST_F(SdkStores, ARefusedLoginCanBeRepeated) {
  const Provoked errors({"there is no scene named \"Login\""});
  reply = R"({"code": 3})";
  ZVSdkAdapter& store = make(typeOf<LenovoProxy>());
  const std::string login =
      R"("api_name": "GameLogin", "playerid": "p1", "isauth": 1, "token": "t1", "sdk_msg": "m1")";
  answer(store, login);
  FrameLoop::run(0.5);
  // The form is built from both sides: sid and token come from the message, channel_id from the
  // native "GetChannelId".
  EXPECT_EQ(posted, std::vector<std::string>{"sid=p1&channel_id=c1&token=t1"});
  // The message of the SDK is kept although the service refused the login.
  EXPECT_EQ(PlayerManager::instance()->sdk_login_msg(), "m1");
  // Before a login the payment is turned down and the native code hears nothing of it.
  EXPECT_FALSE(store.QuvPay("", "", "", "", 0, 0, "", "desc"));
  EXPECT_EQ(called() + global->GUID91, "");
  reply = R"({"code": 0, "accountId": "a1"})";
  // The same message again: the refusal must not leave the store in a state that blocks a second
  // try.
  answer(store, login);
  EXPECT_TRUE(FrameLoop::runUntil([&] { return global->GUID91 == "a1"; }, 5));
  store.QuvPay("", "", "", "", 0, 0, "", "desc");
  EXPECT_EQ(called(), "Pay(desc) ");
}

TEST_F(SdkStores, HearOfTheRoleInTheirOwnWords) {
  PlayerData& player = *PlayerManager::instance()->Player;
  player.GUID = "u1";
  player.SERVER_ID = 7;
  player.SERVER_NAME = "North";
  // The same level and server go out in different shapes. Level 12 is a text for Vivo and a number
  // for Meizu, and Oppo joins server 7 and its name to "7-North".
  const std::pair<const Type&, std::vector<std::string>> cases[] = {
      {typeOf<VivoProxy>(), {R"("roleId":"u1")", R"("roleLevel":"12")", R"("serviceAreaID":"7")"}},
      {typeOf<MeizuProxy>(), {R"("roleLevel":12)", R"("roleZone":"7")"}},
      {typeOf<QihooProxy>(), {R"("type":"levelup")", R"("rolelevel":12)", R"("zoneid":7)"}},
      {typeOf<OppoProxy>(), {R"("realmUnId":"7-North")", R"("roleLevel":12)"}},
      {typeOf<XiaomiProxy>(), {R"("level":"12")", R"("zoneName":"North")"}}};
  for (const auto& [type, parts] : cases) {
    make(type).QuvRoleLevelup(12);
    // Kept in a variable because reading empties the notes and the text is searched several times.
    const std::string sent = called();
    EXPECT_TRUE(sent.starts_with("SavePlayerInfo(")) << type.name;
    for (const std::string& part : parts) EXPECT_NE(sent.find(part), sent.npos) << part << sent;
  }
  // This store has no use for the role, so nothing may be sent.
  make(typeOf<LenovoProxy>()).QuvRoleLevelup(12);
  EXPECT_EQ(called(), "");
}

TEST_F(SdkStores, TencentEndsAnOpenLoginAndConfirmsPaymentsWhereNobodyListens) {
  const Provoked errors({"QuvInit I have a platform proxy", "no payment is confirmed"});
  // The mark of a login left open: with it set, the store logs out before it starts the SDK.
  Settings::set("AutoYsdkLogout", 1);
  ZVSdkAdapter& store = make(typeOf<YsdkProxy>());
  store.QuvInit(nullptr);
  EXPECT_TRUE(called().starts_with("GameLogout InitSdk("));
  answer(store, R"("api_name": "GameLogout")");  // does not end the game
  EXPECT_FALSE(Settings::has("AutoYsdkLogout"));

  reply = R"({"code": 1})";
  // Gives the number of requests that reached our own service within four seconds.
  const auto pay = [&](const std::string& url) {
    posted.clear();
    answer(store,
           R"("api_name": "Pay", "order": "o1", "payToken": "t1", "notifyUrl": ")" + url + '"');
    FrameLoop::run(4);
    return posted.size();
  };
  EXPECT_EQ(pay("http://shop.example/pay"), 0u);
  // The code 1 is no confirmation, so the request is sent three times. With the code 0 below, one
  // is enough.
  EXPECT_EQ(pay(service.address("/pay")), 3u);
  // Fields the message did not carry are sent empty and not left out.
  EXPECT_EQ(posted.front(), "platform=0&order=o1&player_id=&pf=&pf_key=&payToken=t1");
  reply = R"({"code": 0})";
  EXPECT_EQ(pay(service.address("/pay")), 1u);
}

TEST_F(SdkStores, TencentPaysFromTheBalanceOnceItIsLargeEnough) {
  // This store asks another native class for its instance but gets the same "sdk", so the notes of
  // the fixture serve it too.
  NativeBridge::add("com.example.yyb_test.YYBSdk", "Instance",
                    [](const auto&) { return Value("sdk"); });
  note("sdk", {"Init"});
  PlayerManager::instance()->Player->GUID = "u1";
  settings().order_url = service.address("/order");
  settings().yijie_pay_sync_url = service.address("/paid");
  YYBProxy& store = *Node::create("Store")->add<YYBProxy>();
  // Takes the requests of the last half second and leaves the list empty for the next check.
  const auto told = [&] {
    FrameLoop::run(0.5);
    return text::join(std::exchange(posted, {}), " ");
  };
  const std::string form =
      "openid=&access_token=&pay_token=&pf=&pfkey=&account_type=0&package_id=pack&uid=u1&mode=0";
  store.PayCallBack("100");
  EXPECT_EQ(told(), "") << "nothing is to be paid";
  reply = R"({"code": -1, "balance": 60})";
  store.PayFromBalance("pack", -1);
  EXPECT_EQ(told(), form);
  // The 60 comes from the balance in the service's answer. Only the end is compared, since earlier
  // calls are noted before it.
  EXPECT_TRUE(called().ends_with("Pay(60) "));
  reply = R"({"code": 0, "balance": 60})";
  // 59 is below the 60 that is needed, so the service is not asked again.
  store.PayCallBack("59");
  EXPECT_EQ(told(), "");
  store.PayCallBack("60");
  // At 60 the first form is repeated, and as the answer now has the code 0, a second one follows
  // that adds the player and the site.
  EXPECT_EQ(told(), form + " " + form + "&custom_parameters=uin%3Du1&site_id=" +
                        std::to_string(ServerConfig::IntSiteID()));
  store.PayCallBack("60");
  EXPECT_EQ(told(), "") << "it is paid once";
}

TEST_F(SdkStores, PayWhatTheOrderServiceAnswers) {
  const Provoked errors({"there is no scene named \"Login\""});
  ZVSdkAdapter& store = make(typeOf<LenovoProxy>());
  answer(store, R"("api_name": "GameLogin", "playerid": "p1", "isauth": 1)");
  // A payment is turned down before the login, so this has to be finished first.
  ASSERT_TRUE(FrameLoop::runUntil([&] { return global->GUID91 == "a1"; }, 5));
  settings().order_url = service.address("/order");
  called();
  // Sixteen characters each, a valid AES key length and the size of one block.
  const std::string key = "0123456789abcdef", vector = "fedcba9876543210";
  ZVTools::ZVCryptographyHelper::Instance()->SetAesKey(key);
  // The vector travels openly as "token" beside the encrypted "data", both in base64.
  const auto sealed = [&](const std::string& data) {
    return fmt::format(R"({{"code": 0, "token": "{}", "data": "{}"}})", codec::base64(vector),
                       codec::base64(data));
  };
  // Text that is not sealed goes to the native code as it is, even JSON. Sealed data arrives
  // decrypted, and six bytes that are no whole AES block lead to no payment.
  const std::pair<std::string, std::string> cases[] = {
      {"plain", "Pay(plain) "},
      {R"({"code": 1})", R"(Pay({"code": 1}) )"},
      {sealed(codec::encryptAes("secret", key, vector)), "Pay(secret) "},
      {sealed("broken"), ""}};
  for (const auto& [answered, paid] : cases) {
    reply = answered;
    posted.clear();
    store.QuvStartSdkPay("pack", "gems", "Gems", 30, 0.99, "u1");
    FrameLoop::runUntil([&] { return !calls.empty(); }, paid.empty() ? 1 : 5);
    EXPECT_EQ(called(), paid);
    // The order is posted once in each case, also where the answer cannot be used.
    ASSERT_EQ(posted.size(), 1u);
    EXPECT_NE(posted[0].find("&amount=30&paid_amount=0.99&uid=u1&"), std::string::npos)
        << posted[0];
  }
}
