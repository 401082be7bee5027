/*
 * Connects the game to the channel-aggregation SDK for login, payment, role reports and exit.
 * Calls go out by name through CallLibrary, and answers return later as JSON text in the handlers
 * named here. A login passes from LoginResult to OnLogin, then LoginCheck asks the backend, and
 * only its "ok" sets bLogined and lets EnterGame fetch the passport. The shared state is user, the
 * account last reported, and bLogined, without which QuvPay refuses.
 */
#include "channels/aggregation/YijieAdapter.h"

#include "boot/start/ServerConfig.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/platform/StoreSession.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/App.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Scene.h"
#include "engine/store/Settings.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "shop/vip/VipData.h"

using VqJson::RuntimeJSON;
using ZVTools::ZVGdb;

namespace QuvSP {

DESCRIBE(YijieAdapter, IPlatform) {
  PARTS(isDebug);
  HANDLERS(OnMobAdReceived, LoginResult, PayResult, ExitResult, InitResponse);
}

static const PlatformConfig& settings() { return AssetsHelper::Instance()->SvConfig()->platformCf; }

YijieAdapter::YijieAdapter() {
  // A default that a derived class may replace in its QuvInit, before the library is first called.
  InitSdk("com.mostrelYijie.vendralor", "YijieSdk");
  mActivity = NativeBridge::activity;
}

void YijieAdapter::QuvInit(const Action& dlg) {
  // The SDK addresses its messages to this name, so the node must bear it before the listener is
  // set.
  node().name = cYijieName;
  CallLibrary("setLoginListener", {cYijieName, "LoginResult"});
  IPlatform::QuvInit(dlg);
}

// Holds only in the editor with isDebug set: LoginCheck then succeeds without the backend.
bool YijieAdapter::SkipsCheck() const { return isDebug && App::info().editor; }

void YijieAdapter::Login(const std::string& route) {
  if (!bLogined) CallLibrary("login", {route});
}

void YijieAdapter::RememberRoute(int route) {
  // Other channels have no choice of route to remember.
  if (IsSupportChannelId(YiJieChannelId::TenXunYouXiBi)) Settings::set(cYxbKey, route);
}

void YijieAdapter::LoginQQ() {
  // Login makes the same test, but the route must not be overwritten either while a login stands.
  if (!bLogined) RememberRoute(cLoginQQ);
  Login("Login");
}

void YijieAdapter::LoginWX() {
  if (!bLogined) RememberRoute(cLoginWx);
  Login("Loginwx");
}

void YijieAdapter::QuvLogout() {
  if (!bLogined) return;
  // bLogined stays true here; it falls when the SDK answers with result "0".
  RememberRoute(cLoginNone);
  CallLibrary("logout", {""});
}

// Result "0" is a logout, "1" a login and "2" a failed login; other values do nothing.
void YijieAdapter::LoginResult(const std::string& text) {
  const JsonMap answer = ReadAnswer(text);
  const std::string result = answer.get("result").text();
  const std::string route = answer.get("customParams").text();
  if (result == "0") {
    ZVGdb::L("login result = logout" + route);
    // Cleared first, so a LoginCheck still waiting for its reply finds another user and gives up.
    user = nullptr;
    if (!SkipsCheck()) bLogined = false;
    DoLogout();
  } else if (result == "1") {
    ZVGdb::L("login result = login success" + route);
    OnLogin(answer.get("userinfo"));
  } else if (result == "2") {
    ZVGdb::L("login result = login failed" + route);
    OnLoginFailed();
  }
}

// Without an account in the answer the last one counts. Its ids stay out of the log: who knows them
// can log in.
void YijieAdapter::OnLogin(const JsonValue& userinfo) {
  // A success gives later failures the full number of attempts again.
  loginRetryTimes = 0;
  if (!userinfo.isNone()) {
    const auto account = ReadUser(userinfo);
    // An account that can't be read ends the login and leaves the earlier user in place.
    if (!account) return;
    if (account->channelId == YiJieChannelId::UC) {
      std::string& id = account->channelUserId;
      // "Ab12_WDJ" becomes "Ab12": the search in lower case finds position 4. Without the ending
      // the search gives npos, and the minimum keeps the full length.
      id.resize(std::min(id.size(), text::lower(id).find("_wdj")));
    }
    user = account;
    ZVGdb::L("channelId:" + user->channelId + " ProductCode:" + user->productCode);
  }
  if (user) run(LoginCheck());
}

void YijieAdapter::OnLoginFailed() {
  const bool chooses = IsSupportChannelId(YiJieChannelId::TenXunYouXiBi);  // the player has to
  // Where the player picks the route, a repeat would choose for them; elsewhere it stops after
  // cMaxRetryTimes failures in a row.
  if (chooses || loginRetryTimes >= cMaxRetryTimes) return;
  ++loginRetryTimes;
  run(LoginAgain());
}

// The SDK may answer at once; the game goes on between two attempts.
Routine YijieAdapter::LoginAgain() {
  co_await nextFrame();
  YijieLogin();
}

Routine YijieAdapter::LoginCheck() {
  if (SkipsCheck()) {
    bLogined = true;
    co_return;
  }
  // Keeps the account alive through the wait and marks which login this check belongs to.
  const std::shared_ptr<SFOnlineUser> checked = user;
  const auto form = std::make_shared<Form>();
  form->add("app", checked->productCode);
  AddLogin(*form, *checked);
  std::string reply;
  co_await postToService(settings().login_check_url, form, reply);
  if (user != checked) co_return;  // logged out meanwhile, or another login
  // The old value goes to again and the new one is true only for exactly "ok", so an empty reply
  // also counts as refused. If a login stood already, the channel with two routes does not enter
  // the game twice.
  const bool again = std::exchange(bLogined, reply == "ok");
  if (!bLogined || (again && IsSupportChannelId(YiJieChannelId::TenXunYouXiBi))) co_return;
  EnterGame();
}

void YijieAdapter::EnterGame() {
  // Before a player is loaded there is no role to report, and the passport is fetched all the
  // same.
  if (const auto role = NewUserData()) {
    SendRole(*role);
    const JsonMap info{{"roleId", role->roleId},
                       {"roleName", role->roleName},
                       {"roleLevel", role->roleLevel},
                       {"zoneId", role->zoneId},
                       {"zoneName", role->zoneName}};
    CallLibrary("setData", {"gameinfo", RuntimeJSON::jsonEncode(info)});
  }
  // The old connection ends before a passport for the new account is requested.
  SnsGlobal::instance()->CloseSocket();
  // Needs user to be set, which LoginCheck has made sure of.
  SnsGlobal::instance()->Get91PassPort(user->channelUserId);
}

void YijieAdapter::DoLogout() {
  tellOfClosing();
  // A store that takes no other accounts has nobody else to log in, so the game closes.
  if (!TakesOtherAccounts()) {
    run(closeGame(2, NativeBridge::activity));
    return;
  }
  // Login does nothing while this is true, and in the debug case LoginResult has left it so.
  bLogined = false;
  leaveSession();
  YijieLogin();
  Scene::load("Login");
}

void YijieAdapter::QuitApp() { CallLibrary("exit", {node().name, "ExitResult"}); }

// "0": the store has asked the player; "1": it leaves that to the game.
void YijieAdapter::ExitResult(const std::string& text) {
  ZVGdb::L("------------ExitResult=" + text);
  const JsonMap answer = ReadAnswer(text);
  const std::string result = answer.get("result").text();
  // Both parts are needed: "0" with any data but "true" means that the player stays.
  if (result == "0" && answer.get("data").text() == "true") App::quit();
  if (result == "1") askToQuit({Owner::always(), &SnsGlobal::GameQuit});
}

PaySolutionList YijieAdapter::PaySolutions() {
  // The single way to pay is built at the first call; later calls return the same list.
  if (!mSolutions) {
    const auto way = std::make_shared<PayData>();
    way->mode = int(IAPMode::IOSPay);
    way->alias = "易接支付";
    mSolutions = std::make_shared<PaySolutionList::element_type>(1, way);
  }
  return mSolutions;
}

void YijieAdapter::SetFormCustomParameter(OrderForm& form) {
  std::string channel = GetChannelid();
  // The channel of the account helps out only when GetChannelid is empty; if both are, the form
  // goes without the field.
  if (channel.empty() && user) channel = user->channelId;
  if (!channel.empty()) form["channel_id"] = channel;
}

// Returns false on every path, also once the SDK has been called; the outcome arrives in
// PayResult.
bool YijieAdapter::QuvPay(const std::string& orderId, const std::string& package_id,
                          const std::string& /*productId*/, const std::string& productName,
                          double /*productOrignalPrice*/, double productPrice,
                          const std::string& /*uid*/, const std::string& desc) {
  if (!bLogined) return false;
  // Any desc other than "ok" is a text for the player, and no payment starts.
  if (desc != "ok") {
    showTip(desc);
    return false;
  }
  const int price = static_cast<int>(productPrice * 100);
  const std::string& paidUrl = settings().yijie_pay_sync_url;
  // This channel needs a call that takes package_id as well.
  if (IsSupportChannelId(YiJieChannelId::MeiZu)) {
    CallLibrary("payExtend", {cYijieName, price, productName, package_id, "1", 1, orderId, paidUrl,
                              "PayResult"});
  } else {
    CallLibrary("pay", {cYijieName, price, productName, 1, orderId, paidUrl, "PayResult"});
  }
  return false;
}

// What was bought comes from the game server.
void YijieAdapter::PayResult(const std::string& text) {
  ZVGdb::L("------------PayResult=" + text);
  const JsonMap answer = ReadAnswer(text);
  const std::string result = answer.get("result").text(), data = answer.get("data").text();
  if (result == "0") ZVGdb::L("pay result = pay success " + data);
  if (result == "1") ZVGdb::L("pay result = pay failure" + data);
  if (result == "2") ZVGdb::L("pay result = pay order No" + data);
}

// Only writes to the log; no state depends on the answer.
void YijieAdapter::InitResponse(const std::string& text) {
  ZVGdb::L("------------InitResponse=" + text);
  const JsonMap answer = ReadAnswer(text);
  const std::string tag = answer.get("tag").text();
  ZVGdb::L("tag:" + tag + " value:" + answer.get("value").text());
  ZVGdb::L(tag == "success" ? "init 成功" : "init 失败");
}

// Null without a player manager or with an empty GUID, and callers then report nothing. One object
// is refilled each time, so a vip set by an earlier call is still in the next report.
std::shared_ptr<YijieAdapter::QuvUserData> YijieAdapter::NewUserData() {
  const PlayerManager* const players = PlayerManager::instance();
  if (!players || players->Player->GUID.empty()) return nullptr;
  PlayerData& player = *players->Player;
  if (!mUserData) mUserData = std::make_shared<QuvUserData>();
  mUserData->roleId = player.GUID;
  mUserData->roleName = player.GetNickName();
  mUserData->roleLevel = std::to_string(player.GetLevel());
  mUserData->zoneId = std::to_string(player.SERVER_ID);
  mUserData->zoneName = player.SERVER_NAME;
  return mUserData;
}

// Passes five plain values, whereas Report sends the whole record as JSON.
void YijieAdapter::SendRole(const QuvUserData& role) {
  CallLibrary("setRoleData",
              {role.roleId, role.roleName, role.roleLevel, role.zoneId, role.zoneName});
}

void YijieAdapter::Report(const std::string& event, const QuvUserData& role) {
  const JsonValue json = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(role);
  CallLibrary("setData", {event, RuntimeJSON::jsonEncode(json)});
}

void YijieAdapter::QuvSetRoleData() {
  const auto role = NewUserData();
  if (!role) return;
  // Set before Report, since NewUserData does not refresh it.
  role->vip = std::to_string(VipData::PlayerLevel());
  Report("enterServer", *role);
  SendRole(*role);
}

void YijieAdapter::QuvCreateRole() {
  const auto role = NewUserData();
  if (!role) return;
  role->vip = std::to_string(VipData::PlayerLevel());
  // A new role is reported under four events in this order, all with the same data.
  for (const char* event : {"createrole", "levelup", "enterServer", "loginGameRole"}) {
    Report(event, *role);
  }
}

void YijieAdapter::QuvEnterServer() {
  if (const auto role = NewUserData()) Report("enterServer", *role);
}

void YijieAdapter::QuvRoleLevelup(int level) {
  const auto role = NewUserData();
  if (!role) return;
  // The level given here replaces the one from PlayerData until NewUserData fills the record
  // again.
  role->roleLevel = std::to_string(level);
  Report("levelup", *role);
}

// Needs no role, so it is sent even when no player is loaded.
void YijieAdapter::QuvExitServer() {
  const JsonMap money{{"gamemoneyname", Conf::LangMappingKeys::RT_DIAMOND()}};
  CallLibrary("setData", {"exitServer", RuntimeJSON::jsonEncode(money)});
}

void YijieAdapter::InitAd(const TextDlg& callback) {
  // Stored before the call, so it is in place whenever the SDK answers to OnMobAdReceived.
  mAdDlg = callback;
  GetParamFromSdk("Init", {cYijieName, "OnMobAdReceived"});
}

// Report turns these fields into JSON, so a field missing here would not reach the SDK.
DESCRIBE(YijieAdapter::QuvUserData) {
  FIELDS(roleId, roleName, roleLevel, zoneId, zoneName, vip, partyName, roleCTime, roleLevelMTime);
}

DESCRIBE(YijiePlatform, YijieAdapter) {}

}  // namespace QuvSP
