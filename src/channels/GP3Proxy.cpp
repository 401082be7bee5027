/*
 * Describes GP3Proxy as a VQPlatform with separate entry points for a GP3, a QQ and a WX login.
 * The user record holds the login tokens together with the values pf and pfkey, and extends the
 * common NativeData.
 */
#include "channels/GP3Proxy.h"

namespace QuvSP {

// Native text arrives through this handler, which is listed by name and must match the method.
DESCRIBE(GP3Proxy, VQPlatform) { HANDLERS(OnNativeMessageReceived); }

PaySolutionList GP3Proxy::PaySolutions() { NOT_BUILT(); }

void GP3Proxy::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

// Adjacent strings and prices have equal types, so their order is the caller's duty: orderId,
// package_id, productId, then the name.
bool GP3Proxy::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                      const std::string& /*productId*/, const std::string& /*productName*/,
                      double /*productOrignalPrice*/, double /*productPrice*/,
                      const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

void GP3Proxy::OnCreateOrderFailed() { NOT_BUILT(); }

void GP3Proxy::OnNativeMessageReceived(const std::string& /*text*/) { NOT_BUILT(); }

void GP3Proxy::LoginGP3() { NOT_BUILT(); }

void GP3Proxy::LoginQQ() { NOT_BUILT(); }

void GP3Proxy::LoginWX() { NOT_BUILT(); }

const std::string& GP3Proxy::Sdk() { NOT_BUILT(); }

DESCRIBE(GP3Proxy::NativeData) { FIELDS(api_name, code); }

// accessToken and payToken are separate fields and can't stand in for each other.
DESCRIBE(GP3Proxy::UserRecord, GP3Proxy::NativeData) {
  FIELDS(openId, accessToken, payToken, pf, pfkey, account_type);
}

}  // namespace QuvSP
