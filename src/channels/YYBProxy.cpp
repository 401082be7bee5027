/*
 * Describes an adapter on VQPlatform with two routes of login, QQ and WX, and the records for its
 * user, order and payment. Calls go out through the login and pay methods, while answers enter
 * through two handlers, LoginCallBack and PayCallBack.
 */
#include "channels/YYBProxy.h"

namespace QuvSP {

// Both handlers take one string, so even a number such as realSaveNum reaches PayCallBack as text.
DESCRIBE(YYBProxy, VQPlatform) { HANDLERS(LoginCallBack, PayCallBack); }

PaySolutionList YYBProxy::PaySolutions() { NOT_BUILT(); }

void YYBProxy::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

bool YYBProxy::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                      const std::string& /*productId*/, const std::string& /*productName*/,
                      double /*productOrignalPrice*/, double /*productPrice*/,
                      const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

bool YYBProxy::CheckHasLogined() { NOT_BUILT(); }

void YYBProxy::LoginQQ() { NOT_BUILT(); }

void YYBProxy::LoginWX() { NOT_BUILT(); }

void YYBProxy::LoginOut() { NOT_BUILT(); }

void YYBProxy::CheckLoginSucceed() { NOT_BUILT(); }

void YYBProxy::LoginCallBack(const std::string& /*loginRet*/) { NOT_BUILT(); }

void YYBProxy::PayCallBack(const std::string& /*realSaveNum*/) { NOT_BUILT(); }

DESCRIBE(YYBProxy::UserRecord) { FIELDS(openid, accessToken, payToken, pf, pfkey, account_type); }

DESCRIBE(YYBProxy::OrderData) { FIELDS(code, balance); }

DESCRIBE(YYBProxy::PayData) { FIELDS(code); }

}  // namespace QuvSP
