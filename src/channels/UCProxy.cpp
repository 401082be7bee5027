/*
 * Describes the UC adapter and its two service addresses, and defines its logins, app checks and
 * payment.
 */
#include "channels/UCProxy.h"

DESCRIBE(UCProxy, YijieSdkBase) { PARTS(CP_LOGIN_CHECK_URL, CP_PAY_SYNC_URL); }

UCProxy* UCProxy::Instance() { NOT_BUILT(); }

void UCProxy::init() { NOT_BUILT(); }

void UCProxy::loginQQ() { NOT_BUILT(); }

void UCProxy::loginWX() { NOT_BUILT(); }

bool UCProxy::IsWXAppInstalled() { NOT_BUILT(); }

bool UCProxy::IsQQAppInstalled() { NOT_BUILT(); }

// Takes the paid amount and an order id, so the order has to exist before this is called.
void UCProxy::startRealPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                           double /*paid_amount*/, const std::string& /*orderId*/,
                           const std::string& /*uid*/, double /*chargeRate*/) {
  NOT_BUILT();
}

void UCProxy::LoginResult(const std::string& /*text*/) { NOT_BUILT(); }
