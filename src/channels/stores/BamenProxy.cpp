#include "channels/stores/BamenProxy.h"

#include "channels/payment/PayChoice.h"
#include "core/json/RuntimeJSON.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"

using VqJson::RuntimeJSON;

namespace QuvSP {

DESCRIBE(BamenProxy, VQPlatform) { HANDLERS(OnNativeMessageReceived); }

PaySolutionList BamenProxy::PaySolutions() {
  if (!mSolutions) mSolutions = solutionsOfSite();
  return mSolutions;
}

const std::string& BamenProxy::Sdk() {
  if (mSdk.empty()) mSdk = NativeBridge::call("BamenSdkProxy", "Instance").text();
  return mSdk;
}

void BamenProxy::QuvInit(const Action& dlg) {
  node().name = cObjName;
  NativeBridge::call(Sdk(), "Init", {cObjName, "OnNativeMessageReceived"});
  VQPlatform::QuvInit(dlg);
}

void BamenProxy::QuvLogin() { NativeBridge::call(Sdk(), "Login"); }
void BamenProxy::QuvLogout() { NativeBridge::call(Sdk(), "Logout"); }

void BamenProxy::QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                                const std::string& productName, double productOrignalPrice,
                                double productPrice, const std::string& uid) {
  mPayInfo = std::make_shared<PayDescInfo>();
  *mPayInfo = {package_id, productId, productName, productOrignalPrice, productPrice, uid};
  orderAfterChoice(*this, mPayInfo);
}

// The order service may accept an order with any text; only a code refuses it.
bool BamenProxy::QuvPay(const std::string& orderId, const std::string& /*package_id*/,
                        const std::string& /*productId*/, const std::string& productName,
                        double /*productOrignalPrice*/, double productPrice, const std::string& uid,
                        const std::string& desc) {
  const auto reply = recordOf<OrderRspData>(RuntimeJSON::jsonDecode(desc));
  if (reply && reply->code != 0) {
    const std::string failed = Conf::LangMappingKeys::MSG_PURCHASEFAILD();
    showTip(fmt::format("{}{{{}}}", text::format(failed, {productName}), reply->code));
    return false;
  }
  PlayerData& player = ::player();
  NativeBridge::call(Sdk(), "Pay",
                     {productName, productPrice, orderId, uid, player.GetNickName(),
                      std::to_string(player.SERVER_ID), player.SERVER_NAME});
  mOrderDlg();
  return false;
}

void BamenProxy::OnCreateOrderFailed() { mOrderDlg(); }

void BamenProxy::OnNativeMessageReceived(const std::string& text) {
  const JsonValue json = RuntimeJSON::jsonDecode(text);
  if (!json.map()) return;
  const std::string kind = recordOf<NativeData>(json)->api_name;
  SnsGlobal& global = *SnsGlobal::instance();
  if (kind == api_login) {
    const auto login = recordOf<LoginData>(json);
    if (login->code != 0) return showRedTip(std::to_string(login->code));
    global.Get91PassPort(login->uid);
  } else if (kind == api_pay) {
    const auto pay = recordOf<SdkPayData>(json);
    if (pay->code != 0) showRedTip(pay->message);
  }
}

DESCRIBE(BamenProxy::NativeData) { FIELDS(api_name, code); }

DESCRIBE(BamenProxy::LoginData, BamenProxy::NativeData) { FIELDS(uid, token); }

DESCRIBE(BamenProxy::SdkPayData, BamenProxy::NativeData) { FIELDS(message, orderNo); }

DESCRIBE(BamenProxy::OrderRspData) { FIELDS(code); }

}  // namespace QuvSP
