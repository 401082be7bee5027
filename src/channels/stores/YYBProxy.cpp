#include "channels/stores/YYBProxy.h"

#include "boot/start/ServerConfig.h"
#include "config/shop/CnfIAPManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"

using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;
using ZVTools::ZVGdb;

namespace QuvSP {

DESCRIBE(YYBProxy, VQPlatform) { HANDLERS(LoginCallBack, PayCallBack); }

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

static Routine enterLater(std::string account) {
  co_await seconds(1);
  SnsGlobal::instance()->Get91PassPort(account);
}

bool YYBProxy::EnterGame() {
  if (!mUserRecord || mUserRecord->openid.empty()) return false;
  run(enterLater(mUserRecord->openid));
  return true;
}

bool YYBProxy::CheckHasLogined() {
  const std::string record = Call("GetUserRecord").text();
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
  if (std::exchange(isInLogin, false)) SnsGlobal::instance()->setLoginBtnEnable(true);
}

void YYBProxy::LoginCallBack(const std::string& loginRet) {
  if (loginRet.empty()) return;
  mUserRecord = JsonDataReflector::Instance()->getCustomObjectFromJsonData<UserRecord>(
      RuntimeJSON::jsonDecode(loginRet));
  SnsGlobal::instance()->setLoginBtnEnable(!EnterGame());
}

void YYBProxy::PayCallBack(const std::string& realSaveNum) {
  ZVGdb::L("PayCallBack=" + realSaveNum);
}

DESCRIBE(YYBProxy::UserRecord) { FIELDS(openid, accessToken, payToken, pf, pfkey, account_type); }

}  // namespace QuvSP
