/*
 * Logs players in through QQ or WeChat and pays for packs, by calls to a native object whose
 * answers come back to LoginCallBack and PayCallBack. A login stores mUserRecord, and EnterGame
 * uses its openid to enter the game a second later. For a payment from the balance, PayCallBack
 * brings the amount, PayFromBalance compares it with the last known need, and OrderFromBalance
 * asks the server. packageID links these steps: it holds the pack that still waits for enough
 * balance, and while it is empty PayCallBack does nothing.
 */
#include "channels/stores/YYBProxy.h"

#include "boot/start/ServerConfig.h"
#include "config/shop/CnfIAPManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"

using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;
using ZVTools::ZVGdb;

namespace QuvSP {

DESCRIBE(YYBProxy, VQPlatform) { HANDLERS(LoginCallBack, PayCallBack); }

// The list is built once and kept. Before the table is there the result is null and nothing is
// kept, so a later call tries again; a table without a row for this site gives an empty list that
// stays.
PaySolutionList YYBProxy::PaySolutions() {
  const auto table = Conf::CnfIAPManager::Instance()->Config();
  if (mSolutions || !table) return mSolutions;
  mSolutions = std::make_shared<PaySolutionList::element_type>();
  for (const auto& row : table->cnf_iap) {
    if (row->site_id == ServerConfig::IntSiteID()) mSolutions->push_back(row);
  }
  return mSolutions;
}

Value YYBProxy::Call(const std::string& function, const std::vector<Value>& arguments) {
  // The first call fetches the native object and tells it where to answer. The two method names
  // must match HANDLERS, and obName must match the name that QuvInit gives to the node.
  if (mSdkProxy.empty()) {
    mSdkProxy = NativeBridge::call("com.example.yyb_test.YYBSdk", "Instance").text();
    NativeBridge::call(mSdkProxy, "Init", {obName, "LoginCallBack", "PayCallBack"});
  }
  return NativeBridge::call(mSdkProxy, function, arguments);
}

void YYBProxy::QuvInit(const Action& dlg) {
  VQPlatform::QuvInit(dlg);
  node().name = obName;
  isInLogin = false;
}

// The result is false on every path, even after a payment was handed over, so callers can't read
// success from it. What desc holds depends on the mode: AliPay gets it unchanged, while for WxPay
// it is JSON that is taken apart first.
bool YYBProxy::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                      const std::string& /*productId*/, const std::string& /*productName*/,
                      double /*productOrignalPrice*/, double /*productPrice*/,
                      const std::string& /*uid*/, const std::string& desc) {
  const auto mode = static_cast<IAPMode>(mPayMode ? mPayMode->mode : 0);
  if (mode == IAPMode::Abc0005) {
    Call("AliPay", {desc});
  } else if (mode == IAPMode::Abc0010) {
    const auto pay = JsonDataReflector::Instance()->getCustomObjectFromJsonData<WxPayReq>(
        RuntimeJSON::jsonDecode(desc));
    if (!pay) return false;
    Call("WxPay", {pay->appid, pay->noncestr, pay->package, pay->partnerid, pay->timestamp,
                   pay->prepayid, pay->sign});
  }
  return false;
}

// The account is taken by value because the routine goes on after its caller has returned; a
// reference could dangle after the wait.
static Routine enterLater(std::string account) {
  co_await seconds(1);
  SnsGlobal::instance()->Get91PassPort(account);
}

bool YYBProxy::EnterGame() {
  if (!mUserRecord || mUserRecord->openid.empty()) return false;
  packageID.clear();  // another player has asked for nothing
  run(enterLater(mUserRecord->openid));
  return true;
}

bool YYBProxy::CheckHasLogined() {
  const std::string record = Call("GetUserRecord").text();
  // An empty answer leaves the record from before in place, so EnterGame can still succeed with
  // it.
  if (!record.empty()) {
    mUserRecord = JsonDataReflector::Instance()->getCustomObjectFromJsonData<UserRecord>(
        RuntimeJSON::jsonDecode(record));
  }
  return EnterGame();
}

void YYBProxy::LoginQQ() {
  LoginThrough("IsQQInstalled", "loginQQ", "IET_QQ_NOT_INSTALLED");
  if (!isInLogin) ZVGdb::L("QQ not installed");
}
void YYBProxy::LoginWX() { LoginThrough("IsWXInstalled", "loginWX", "IET_WX_NOT_INSTALLED"); }
void YYBProxy::LoginOut() { Call("loginOut"); }

void YYBProxy::LoginThrough(const std::string& app, const std::string& function,
                            const std::string& missing) {
  // The flag stays set while the player is in the other application, until CheckLoginSucceed takes
  // it back. If the application is missing, no answer will come, so the login button is enabled at
  // once.
  isInLogin = Call(app).as<bool>();
  if (isInLogin) {
    Call(function);
    return;
  }
  SnsGlobal& global = *SnsGlobal::instance();
  showRedTip(Conf::LangMappingKeys::GetString(missing), 2);
  global.setLoginBtnEnable(true);
}

void YYBProxy::CheckLoginSucceed() {
  // The exchange clears the flag, so a second return without a new login changes nothing.
  if (std::exchange(isInLogin, false)) SnsGlobal::instance()->setLoginBtnEnable(true);
}

void YYBProxy::LoginCallBack(const std::string& loginRet) {
  if (loginRet.empty()) return;
  mUserRecord = JsonDataReflector::Instance()->getCustomObjectFromJsonData<UserRecord>(
      RuntimeJSON::jsonDecode(loginRet));
  // The button stays disabled when entry has begun, and is enabled again when the answer brought
  // no usable account.
  SnsGlobal::instance()->setLoginBtnEnable(!EnterGame());
}

void YYBProxy::PayCallBack(const std::string& realSaveNum) {
  int saved = 0;
  if (!packageID.empty() && text::parse(realSaveNum, saved)) PayFromBalance(packageID, saved);
}

Form YYBProxy::BalanceForm(const std::string& package_id) const {
  const UserRecord user = mUserRecord ? *mUserRecord : UserRecord();
  Form form;
  form.add("openid", user.openid).add("access_token", user.accessToken);
  form.add("pay_token", user.payToken).add("pf", user.pf).add("pfkey", user.pfkey);
  form.add("account_type", user.account_type).add("package_id", package_id);
  form.add("uid", player().GUID).add("mode", mPayMode ? mPayMode->mode : 0);
  return form;
}

// A balance of -1 is unknown.
void YYBProxy::PayFromBalance(const std::string& package_id, int realSaveNum) {
  // With a need of 60, an amount of 59 does nothing and 60 sends the order. Until the first answer
  // the need is 0, so an amount of 0 is enough to ask the server.
  if (realSaveNum == -1 || realSaveNum >= mUserOrderData.balance) run(OrderFromBalance(package_id));
}

// package_id must be a copy: PayCallBack passes packageID itself, which is emptied below while
// this routine still needs the name.
Routine YYBProxy::OrderFromBalance(std::string package_id) {
  const PlatformConfig& settings = AssetsHelper::Instance()->SvConfig()->platformCf;
  Form form = BalanceForm(package_id);
  const std::string payer = "uin=" + player().GUID;
  const auto order = WebRequest::post(settings.order_url, form);
  order->send();
  const std::string waiting = std::exchange(packageID, "");  // it is ordered once
  co_await order->finished();
  // A failed request puts back what was waiting before. An answered one makes this pack the
  // waiting one, so that after code -1 the balance reported to PayCallBack can order it again.
  packageID = order->failed() ? waiting : package_id;
  if (order->failed()) co_return;
  const auto answer = JsonDataReflector::Instance()->getCustomObjectFromJsonData<OrderData>(
      RuntimeJSON::jsonDecode(order->text()));
  if (!answer) co_return;
  // Kept for the comparison in PayFromBalance the next time.
  mUserOrderData = *answer;
  if (answer->code == -1) Call("Pay", {std::to_string(answer->balance)});
  if (answer->code != 0) co_return;
  packageID.clear();  // a later balance doesn't pay for it again
  // The same form, with two more fields, reports the paid order; nobody waits for the reply.
  form.add("custom_parameters", payer).add("site_id", ServerConfig::IntSiteID());
  WebRequest::post(settings.yijie_pay_sync_url, form)->send();
}

DESCRIBE(YYBProxy::UserRecord) { FIELDS(openid, accessToken, payToken, pf, pfkey, account_type); }

DESCRIBE(YYBProxy::OrderData) { FIELDS(code, balance); }

}  // namespace QuvSP
