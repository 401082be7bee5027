/*
 * Runs login, payment and exit as calls to the SDK, which answers later by calling a handler of
 * this node by name. Init registers the login listener, so it comes before login. A successful
 * login stores a new account in `user`; it then enters as a guest or is checked by our service,
 * and only after that does bLogined become true. A payment first gets an order, whose id is passed
 * on to the SDK, and is refused if nobody is logged in by then.
 */
#include "channels/aggregation/YijieSdkBase.h"

#include <charconv>

#include "boot/start/ServerConfig.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/platform/StoreSession.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/App.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Scene.h"
#include "engine/store/Codecs.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"

using ZVTools::ZVGdb;

// The SDK is given these handlers as plain strings, such as "LoginResult" in Init, so renaming one
// means changing both places.
DESCRIBE(YijieSdkBase, OldStoreProxy) {
  PARTS(NeedWaitInit, mResultStr);
  HANDLERS(OnInitFinished, LoginResult, PayResult, ExitResult);
}

static const PlatformConfig& settings() { return AssetsHelper::Instance()->SvConfig()->platformCf; }

std::string YijieSdkBase::LoginCheckUrl() const { return settings().login_check_url; }
std::string YijieSdkBase::PaySyncUrl() const { return settings().yijie_pay_sync_url; }

void YijieSdkBase::Init(const Action& callback) {
  mInitDlg = callback;
  // Registered before the initialisation is reported, so that a login started from the callback
  // already has its listener.
  CallLibrary("setLoginListener", {node().name, "LoginResult"});
  if (NeedWaitInit) {
    GetParamFromSdk("Init", {node().name, "OnInitFinished"});
  } else {
    // Without waiting, the callback runs before Init returns.
    OnInitFinished("success-1");
  }
}

void YijieSdkBase::OnInitFinished(const std::string& text) {
  // Only the part before the first dash counts, in either case: "Success-1" gives "success".
  // Without a dash the whole text is compared. After any other answer the callback is not run.
  if (text::lower(text.substr(0, text.find('-'))) == "success") mInitDlg();
}

bool YijieSdkBase::IsTenXunYouXiBi() { return GetChannelid() == YiJieChannelId::TenXunYouXiBi; }

void YijieSdkBase::login(const std::string& customParams) {
  // bLogined is still false while our service checks an account, so this does not stop a login
  // during that time.
  if (bLogined) return toAndroidLog("snowfish", "user already logged in");
  CallLibrary("login", {customParams});
}

void YijieSdkBase::LoginResult(const std::string& text) {
  const JsonMap answer = ReadAnswer(text);
  const std::string result = answer.get("result").text();
  const std::string route = answer.get("customParams").text();
  if (result == "0") {
    mResultStr = "login result = logout" + route;
    // Clearing the account also makes a LoginCheck that is still waiting drop its result.
    user = nullptr;
    bLogined = false;
    OnLogout();
  } else if (result == "1") {
    // A login on top of a running one is ignored unless OnSecondLogin lets it count; by default
    // that is GoesOn, which may close the game instead.
    if (bLogined && !OnSecondLogin()) return;
    const auto account = ReadUser(answer.get("userinfo"));
    // An unreadable account leaves the earlier `user` and bLogined as they were.
    if (!account) return;
    user = account;
    toAndroidLog("snowfish", "login through channel " + user->channelId);
    mResultStr = "login result = login success" + route;
    OnLogin();
  } else if (result == "2") {
    mResultStr = "login result = login failed" + route;
    OnLoginFailed();
  }
}

bool YijieSdkBase::IsNeedYijieMail(const std::string& chId, const std::string& /*myId*/,
                                   const std::string& userId) {
  return userId.empty() || userId == chId;
}

void YijieSdkBase::OnLogin() {
  const std::string channel = GetChannelid();
  if (IsNeedYijieMail(user->channelId, channel, user->channelUserId)) {
    // The hash depends only on the channel and the hardware id, so the same pair leads to the same
    // guest account each time.
    EnterAsGuest(codec::md5Text(channel + SnsGlobal::instance()->GetHardID()));
  } else {
    run(LoginCheck());
  }
}

void YijieSdkBase::EnterAsGuest(const std::string& account) {
  bLogined = true;
  SnsGlobal::instance()->isYiJieNeedBindEmail = true;
  SnsGlobal::instance()->Get91PassPort(account);
}

void YijieSdkBase::OnLoginFailed() {
  // A success does not reset the count. The first three failures each start another login; the
  // fourth does not.
  if (loginRetryTimes >= cMaxRetryTimes) return;
  ++loginRetryTimes;
  login();
}

Routine YijieSdkBase::LoginCheck() {
  // Held here because `user` may be replaced or cleared during the request. ReadUser makes a new
  // object for each login, so comparing the pointers also notices a second login with the same
  // account.
  const std::shared_ptr<SFOnlineUser> checked = user;
  Form form;
  AddLogin(form, *checked);
  const auto web = WebRequest::post(LoginCheckUrl(), form);
  web->send();
  co_await web->finished();
  if (user != checked) co_return;  // logged out meanwhile, or another login
  // Nothing but the exact text "ok" is accepted. A failed request counts as a refusal, and neither
  // starts a new login here.
  bLogined = !web->failed() && web->text() == "ok";
  if (bLogined) EnterGame();
}

void YijieSdkBase::EnterGame() {
  SnsGlobal::instance()->ReinitPlayerData();
  SnsGlobal::instance()->Get91PassPort(user->channelUserId);
}

// When this returns false the closing of the game is already under way as a routine, so callers
// must stop there.
bool YijieSdkBase::GoesOn() {
  QuvSP::tellOfClosing();
  if (TakesOtherAccounts()) return true;
  run(QuvSP::closeGame(2, SdkProxy()));
  return false;
}

void YijieSdkBase::OnLogout() {
  if (!GoesOn()) return;
  QuvSP::leaveSession();
  // This reaches the SDK only because LoginResult has set bLogined to false before.
  login();
  Scene::load("Login");
}

void YijieSdkBase::startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                            double paid_amount, const std::string& uid, double chargeRate) {
  std::string channel = GetChannelid();
  // When the object names no channel, the one from the account goes into the order.
  if (channel.empty() && user) channel = user->channelId;
  // Everything is captured by value, since the order arrives after the caller's arguments may be
  // gone.
  const auto pay = [=, this](const std::string& orderId) {
    startRealPay(goodsInfo, paid_amount, orderId, chargeRate);
  };
  run(PostOrder({.goodsId = goodsId,
                 .amount = amount,
                 .paid_amount = paid_amount,
                 .uid = uid,
                 .channel_id = channel,
                 .shortId = true},
                {this, pay}));
}

void YijieSdkBase::startRealPay(const std::string& goodsInfo, double paid_amount,
                                const std::string& orderId, double chargeRate) {
  // Asked here and not in startPay, because the player may have been logged out while the order
  // was made.
  if (!bLogined) return toAndroidLog("snowfish", "user not logged in");
  const std::string channel = GetChannelid(), paidUrl = PaySyncUrl();
  // The fraction is cut off before the multiplication: 6.99 becomes 600, not 699.
  const int price = static_cast<int>(paid_amount) * 100;
  const bool isOppo = channel == YiJieChannelId::OPPO;
  // These two channels are given a fixed name for what is bought instead of the goods' own. OPPO
  // also has its own function, which takes the charge rate.
  const std::string unit = isOppo || channel == YiJieChannelId::UUC ? "钻石" : goodsInfo;
  if (isOppo) {
    CallLibrary("payExtend", {node().name, price, unit, "", text::number(chargeRate), 1, orderId,
                              paidUrl, "PayResult"});
  } else {
    CallLibrary("pay", {node().name, price, unit, 1, orderId, paidUrl, "PayResult"});
  }
}

void YijieSdkBase::PayResult(const std::string& text) {
  toAndroidLog("snowfish", "------------PayResult=" + text);
  const JsonMap answer = ReadAnswer(text);
  const std::string result = answer.get("result").text(), data = answer.get("data").text();
  // The answer is only noted for display; nothing is credited here. The store reports the payment
  // itself to the address passed as paidUrl.
  if (result == "0") mResultStr = "pay result = pay success " + data;
  if (result == "1") mResultStr = "pay result = pay failure" + data;
  if (result == "2") mResultStr = "pay result = pay order No" + data;
}

void YijieSdkBase::quitApp() { CallLibrary("exit", {node().name, "ExitResult"}); }

// "0": the store has asked the player; "1": it leaves that to the game.
void YijieSdkBase::ExitResult(const std::string& text) {
  ZVGdb::L("------------ExitResult=" + text);
  const JsonMap answer = ReadAnswer(text);
  const std::string result = answer.get("result").text(), data = answer.get("data").text();
  // Here the game has to ask the player itself; it does not quit yet.
  if (result == "1") SnsGlobal::instance()->QuitWarning();
  if (result == "0" && data == "true") {
    mResultStr = "Exit result = exit success:" + data;
    App::quit();
  }
  if (result == "0" && data == "false") mResultStr = "Exit result = No Provide:" + data;
}

// The SDK knows one zone.
void YijieSdkBase::setRoleData(const std::string& roleName, const std::string& roleLevel,
                               const std::string& /*zoneId*/, const std::string& zoneName) {
  const std::string& player = ::player().GUID;
  CallLibrary("setRoleData", {player, roleName, roleLevel, "1", zoneName});
}

void YijieSdkBase::toAndroidLog(const std::string& tag, const std::string& s) {
  NativeBridge::call(mLibrary, "androidLog", {tag, s});
}

// Polls until the request is done, whether it succeeded or not, and returns the text it then has.
// A caller cannot tell a failure from the return value alone.
std::string YijieSdkBase::executeHttpGet(const std::string& url) {
  const auto web = WebRequest::get(url);
  web->send();
  while (!web->done()) WebRequest::poll();
  return web->text();
}

// Spaces are removed first, then each pair of digits gives one byte. "41 4" becomes "A", as an odd
// last digit is dropped.
std::string YijieSdkBase::HexToStr(const std::string& hex) {
  const std::string digits = text::replace(hex, " ", "");
  std::string bytes;
  for (std::size_t i = 0; i + 2 <= digits.size(); i += 2) {
    unsigned char byte = 0;
    const char* const end = digits.data() + i + 2;
    const auto read = std::from_chars(end - 2, end, byte, 16);
    // The pair must be read to its end. In "4G" reading stops after the 4, so the byte becomes
    // zero and not 4.
    bytes += static_cast<char>(read.ptr == end ? byte : 0);
  }
  return codec::utf8(bytes);
}

std::string YijieSdkBase::StrToHex(const std::string& text) {
  return text::upper(codec::hex(text));
}
