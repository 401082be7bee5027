#include "channels/stores/GP3Proxy.h"

#include "channels/platform/ChannelSettings.h"
#include "core/json/RuntimeJSON.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Node.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"
#include "shop/vip/VipData.h"

namespace QuvSP {

DESCRIBE(GP3Proxy, VQPlatform) { HANDLERS(OnNativeMessageReceived); }

PaySolutionList GP3Proxy::PaySolutions() {
  if (!mSolutions) {
    const auto own = std::make_shared<PayData>();
    own->mode = int(IAPMode::Abc0005);
    own->alias = "GP3Pay";
    mSolutions = std::make_shared<PaySolutionList::element_type>();
    mSolutions->push_back(own);
  }
  return mSolutions;
}

const std::string& GP3Proxy::Sdk() {
  if (mSdk.empty()) mSdk = NativeBridge::call("GP3SdkProxy", "Instance").text();
  return mSdk;
}

void GP3Proxy::QuvInit(const Action& dlg) {
  VQPlatform::QuvInit(dlg);
  node().name = cObjName;
  const ChannelSettings& issued = ChannelSettings::get();
  NativeBridge::call(Sdk(), "SetGP3Params",
                     {true, issued.gp3GameCode, issued.gp3AppKey, issued.gp3ChannelKey, cObjName,
                      "OnNativeMessageReceived"});
  NativeBridge::call(Sdk(), "Init");
}

void GP3Proxy::LoginGP3() { NativeBridge::call(Sdk(), "Login"); }
void GP3Proxy::LoginQQ() { NativeBridge::call(Sdk(), "LoginQQ"); }
void GP3Proxy::LoginWX() { NativeBridge::call(Sdk(), "LoginWX"); }

bool GP3Proxy::QuvPay(const std::string& orderId, const std::string& /*package_id*/,
                      const std::string& /*productId*/, const std::string& productName,
                      double /*productOrignalPrice*/, double productPrice,
                      const std::string& /*uid*/, const std::string& /*desc*/) {
  const int coins = num::toInt(ExchangeRate * productPrice);
  NativeBridge::call(Sdk(), "Pay", {productName, coins, orderId, VipData::PlayerLevel()});
  mOrderDlg();
  return false;
}

void GP3Proxy::OnCreateOrderFailed() { mOrderDlg(); }

void GP3Proxy::OnNativeMessageReceived(const std::string& text) {
  const auto message = recordOf<UserRecord>(VqJson::RuntimeJSON::jsonDecode(text));
  if (!message) return;
  const std::string& kind = message->api_name;
  SnsGlobal& global = *SnsGlobal::instance();
  if (kind == api_gp3Inited || kind == api_login_failed) global.setLoginBtnEnable(true);
  if (kind != api_login) return;
  if (message->openId.empty()) {
    Log::error("Login failed!");
  } else {
    global.Get91PassPort(message->openId);
  }
}

DESCRIBE(GP3Proxy::NativeData) { FIELDS(api_name, code); }

DESCRIBE(GP3Proxy::UserRecord, GP3Proxy::NativeData) {
  FIELDS(openId, accessToken, payToken, pf, pfkey, account_type);
}

}  // namespace QuvSP
