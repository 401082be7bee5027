/*
 * Describes the 91 store as an OldStoreProxy driven by named notifications, and defines its
 * session and payment calls. Calls go out through methods such as login and pay, while events of
 * the platform come in as text through the handlers.
 */
#include "channels/Nd91Proxy.h"

// The names must match the methods exactly, including the kNdCP prefix, which
// appVersionUpdateDidFinish doesn't have.
DESCRIBE(Nd91Proxy, OldStoreProxy) {
  HANDLERS(kNdCPLoginNotification, kNdCPBuyResultNotification, kNdCPLeavePlatformNotification,
           kNdCPSessionInvalidNotification, kNdCPInitDidFinishNotification,
           appVersionUpdateDidFinish);
}

Nd91Proxy* Nd91Proxy::instance() { NOT_BUILT(); }

// Takes two callbacks: onPassport receives the passport string, onCancel receives nothing.
void Nd91Proxy::init(const Delegate<void(const std::string& passport)>& /*onPassport*/,
                     const Action& /*onCancel*/) {
  NOT_BUILT();
}

void Nd91Proxy::login() { NOT_BUILT(); }

void Nd91Proxy::enter91() { NOT_BUILT(); }

void Nd91Proxy::logout() { NOT_BUILT(); }

void Nd91Proxy::GameExit() { NOT_BUILT(); }

int Nd91Proxy::pay(const std::string& /*productId*/, const std::string& /*productName*/,
                   double /*originalPrice*/, double /*price*/, const std::string& /*uid*/) {
  NOT_BUILT();
}

// message and key are both strings, so the compiler can't catch a swap.
int Nd91Proxy::getKeycode(const std::string& /*message*/, const std::string& /*key*/) {
  NOT_BUILT();
}

void Nd91Proxy::kNdCPBuyResultNotification(const std::string& /*text*/) { NOT_BUILT(); }

void Nd91Proxy::kNdCPLeavePlatformNotification(const std::string& /*text*/) { NOT_BUILT(); }

void Nd91Proxy::kNdCPSessionInvalidNotification(const std::string& /*text*/) { NOT_BUILT(); }

void Nd91Proxy::kNdCPInitDidFinishNotification(const std::string& /*text*/) { NOT_BUILT(); }

void Nd91Proxy::appVersionUpdateDidFinish(const std::string& /*text*/) { NOT_BUILT(); }

DESCRIBE_ENUM(Nd91Proxy::Order_Status) { MEMBERS(None, Order, Request, Done); }

// Keeps productPrice and productOriginalPrice as separate fields, and uid apart from uin, so
// neither pair may be merged.
DESCRIBE(Nd91Proxy::NdBuyInfo) {
  FIELDS(cooOrderSerial, productId, productName, productPrice, productOriginalPrice, productCount,
         payDescription, uid, uin);
}
