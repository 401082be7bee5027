// The channel-aggregation SDK in its newer and older adapters: whom a login lets into the game, and
// what a payment tells the SDK.
#include "channels/aggregation/TorviProxy.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/aggregation/YiJieProxy.h"
#include "channels/aggregation/YiJieProxyV3.h"
#include "channels/stores/UCProxy.h"
#include "engine/store/Codecs.h"
#include "tests/channels/StoreTest.h"
#include "tests/engine/store/Logged.h"

namespace {

// Lets the adapters log in and pay against an SDK made of NativeBridge functions and a local
// service for the checks and orders. A login runs from answer through the adapter, and perhaps the
// service, to global->GUID91, where passport picks it up. What the adapters send is kept in
// posted, and called gives the SDK calls since it was last asked. Tests set channel and reply
// before they log in, because both are read while the login runs.
struct Aggregation : StoreTest {
  Aggregation() {
    for (const char* sdk :
         {"com.mostrelYijie.vendralor.YijieSdk", "com.mostrelTorvi.vendralor.TorviSdk",
          "com.mostrelUC.vendralor.uc.YijieSdk"}) {
      // All three classes yield the same object, so one set of functions serves every adapter.
      NativeBridge::add(sdk, "Instance", [](const auto&) { return Value("sdk"); });
    }
    NativeBridge::add("sdk", "RunActivity", [](const auto&) { return Value("own"); });
    // The member is read at each call, so a test can change the channel under a living adapter.
    NativeBridge::add("sdk", "GetChannelId", [this](const auto&) { return Value(channel); });
    for (const char* library : {"rovuvOnlineCorvuHelper", "UCCorvuHelper"}) {
      note(library, {"setLoginListener", "login", "logout", "pay", "payExtend", "setData"});
    }
    note("sdk", {"GetRuyouInput"});
    settings().login_check_url = service.address("/check");
    settings().order_url = service.address("/order");
    settings().yijie_pay_sync_url = "paid";
  }
  // Answers of the SDK, as it sends them.
  void answer(Component& store, const std::string& result, const std::string& more = "") {
    // The method is called by its name, as the adapters are of different types.
    store.call("LoginResult", R"({"result": ")" + result + '"' + more + "}");
  }
  void logIn(Component& store, const std::string& account) {
    answer(store, "1",
           fmt::format(R"(, "userinfo": {{"id": "7", "channelid": "{}", "channeluserid": "{}",
                        "token": "a b_c", "productcode": "p"}})",
                       channel, account));
  }
  std::string passport(bool expected = true) {
    // An expected passport may take 5 seconds. Where none is due, half a second without one is
    // enough.
    FrameLoop::runUntil([&] { return !global->GUID91.empty(); }, expected ? 5 : 0.5);
    // Emptying it keeps one login from passing for the next.
    return std::exchange(global->GUID91, "");
  }

  std::string channel;
};

}  // namespace

TEST_F(Aggregation, LetsInWhomOurServiceOrTheDeviceVouchesFor) {
  const Provoked errors({"there is no scene named \"Login\""});
  const std::string device = global->GetHardID();
  const std::string uc = YiJieChannelId::UC, none = "c1", closed = YiJieChannelId::XueLiYu;
  // A guest is known by the MD5 of channel and device together, so the same device is another
  // guest in another channel.
  const auto guest = [&](const std::string& store) { return codec::md5Text(store + device); };
  // The token "a b_c" is encoded twice: the space becomes %20 and then %2520, the underscore %5f
  // and then %255f.
  const std::string checked = "&uin=u1&sess=a%2520b%255fc";
  // An empty "posted" means that the service is not asked and the device alone decides. Case
  // matters in the reply: "OK" lets nobody in. From "u1_wDj_x" only "u1" remains as the account.
  const struct {
    const Type& store;
    std::string channel, account, reply, passport, posted;
  } cases[] = {
      {typeOf<QuvSP::YiJieProxyV3>(), none, "u1", "ok", "u1", "app=p&sdk=c1" + checked},
      {typeOf<QuvSP::YiJieProxyV3>(), uc, "u1_wDj_x", "ok", "u1", "app=p&sdk=" + uc + checked},
      {typeOf<QuvSP::YiJieProxyV3>(), none, "u1", "OK", "", "app=p&sdk=c1" + checked},
      {typeOf<YiJieProxy>(), none, "u1", "ok", "u1", "sdk=c1" + checked},
      {typeOf<YiJieProxy>(), none, "u1", "no", "", "sdk=c1" + checked},
      {typeOf<YiJieProxy>(), none, none, "ok", guest(none), ""},
      {typeOf<YiJieProxy>(), closed, "u1", "ok", guest(closed), ""},
      {typeOf<TorviProxy>(), none, "u1", "ok", device, ""},
      {typeOf<UCProxy>(), uc, "u1", "ok", "u1", "sdk=" + uc + checked},
      {typeOf<UCProxy>(), uc, "", "ok", guest(uc), ""}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.store.name + " " + one.channel + " " + one.account);
    Component& store = *Node::create("Store")->add(one.store);
    channel = one.channel;
    reply = one.reply;
    posted.clear();
    logIn(store, one.account);
    // This wait also gives the request time to arrive, so it must come before the look at posted.
    EXPECT_EQ(passport(!one.passport.empty()), one.passport);
    EXPECT_EQ(text::join(posted, " "), one.posted);
    store.node().destroy();
  }
}

TEST_F(Aggregation, RepeatsFailedLoginsForAWhile) {
  const std::tuple<const Type&, std::string, int> cases[] = {
      {typeOf<QuvSP::YiJieProxyV3>(), "c1", 30},
      {typeOf<QuvSP::YiJieProxyV3>(), YiJieChannelId::TenXunYouXiBi, 0},
      {typeOf<YiJieProxy>(), "c1", 3},
      {typeOf<TorviProxy>(), "c1", 0}};
  for (const auto& [type, channel, repeated] : cases) {
    this->channel = channel;
    Component& store = *Node::create("Store")->add(type);
    // Forty failures are more than the highest count expected, 30, so the test also shows that the
    // repeating ends.
    for (int i = 0; i < 40; ++i) {
      answer(store, "2");
      FrameLoop::run(1);
    }
    // Each call ends with a space, so splitting yields one piece more than there are calls: 3
    // calls give 4, none gives 1.
    EXPECT_EQ(text::split(called(), ' ').size(), repeated + 1u) << type.name << channel;
  }
}

TEST_F(Aggregation, TellsTheSdkWhatIsPaid) {
  const Provoked errors({"there is no scene named \"Login\""});
  reply = "ok";
  const auto newer = Node::create("YijieAdapter")->add<QuvSP::YiJieProxyV3>();
  newer->QuvPay("o1", "pack", "id", "Gems", 1, 6, "u1", "ok");
  EXPECT_EQ(called(), "");  // nobody has logged in
  logIn(*newer, "u1");
  ASSERT_EQ(passport(), "u1");
  newer->QuvPay("o1", "pack", "id", "Gems", 1, 6, "u1", "ok");
  // The price 6 is told in hundredths, as 600.
  EXPECT_EQ(called(), "pay(currentActivity)(YijieAdapter)(600)(Gems)(1)(o1)(paid)(PayResult) ");
  channel = YiJieChannelId::MeiZu;
  newer->QuvPay("o1", "pack", "id", "Gems", 1, 0.29, "u1", "ok");
  // In binary, 0.29 times 100 falls just short of 29, and cutting off the fraction leaves 28.
  EXPECT_EQ(called(),
            "payExtend(currentActivity)(YijieAdapter)(28)(Gems)(pack)(1)(1)(o1)(paid)(PayResult) ");

  const std::pair<std::string, std::string> cases[] = {
      {"c1", "pay(own)(_YiJieProxy)(600)(Gems)(1)(ID)(paid)(PayResult) "},
      {YiJieChannelId::OPPO,
       "payExtend(own)(_YiJieProxy)(600)(钻石)()(2.5)(1)(ID)(paid)(PayResult) "}};
  logIn(*YiJieProxy::Instance(), "u2");
  ASSERT_EQ(passport(), "u2");
  for (const auto& [store, told] : cases) {
    channel = store;
    posted.clear();
    YiJieProxy::Instance()->startPay("pack", "Gems", 7, 6.5, "u2", 2.5);
    // The SDK is called only after the service has answered the order, so the call cannot be
    // expected at once.
    ASSERT_TRUE(FrameLoop::runUntil([&] { return !calls.empty(); }, 5));
    // The order number is made anew each time. Its 31 characters are taken from the posted text
    // and put in place of "ID".
    const std::string order = posted.at(0).substr(strlen("transaction_id="), 31);
    EXPECT_EQ(called(), text::replace(told, "ID", order));
    EXPECT_TRUE(posted[0].ends_with("&channel_id=" + store)) << posted[0];
  }
}

TEST_F(Aggregation, WaitsForAnAnswer) {
  reply = "the answer";
  // The text is returned directly, so the call has to last until the answer is there.
  EXPECT_EQ(YijieSdkBase::executeHttpGet(service.address("/")), reply);
}

TEST_F(Aggregation, AsksForOneTextAtATime) {
  const auto store = Node::create("YijieAdapter")->add<QuvSP::YiJieProxyV3>();
  std::string typed;
  for (const std::string asker : {"a", "b"}) {
    // The asker is copied, because the answer comes after this round of the loop is over.
    store->RuyouInput(
        {Owner::always(), [&, asker](const std::string& text) { typed += asker + text; }});
  }
  EXPECT_EQ(called(), "GetRuyouInput(OnRuyouReceived)(YijieAdapter) ");
  // The first asker gets the answer; the second, who asked meanwhile, gets none, and a further
  // answer finds nobody waiting.
  store->OnRuyouReceived("Julia");
  store->OnRuyouReceived("late");
  EXPECT_EQ(typed, "aJulia");
}
