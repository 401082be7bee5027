/*
 * Describes four store proxies that share the base OldStoreProxy, and defines their calls. Each
 * has a static accessor, and its payment comes as a pair of methods. The first of the pair takes
 * the goods, the amounts and the uid; the second takes an orderId, which the first doesn't have.
 * An order id must therefore be at hand before the second is called.
 */
#include "channels/GfanProxy.h"

DESCRIBE(GfanProxy, OldStoreProxy) {}

// Gives a raw pointer, while the other three stores give a Ref.
GfanProxy* GfanProxy::instance() { NOT_BUILT(); }

void GfanProxy::initGfanSDK() { NOT_BUILT(); }

void GfanProxy::startGfanLogin() { NOT_BUILT(); }

void GfanProxy::startGfanRegister() { NOT_BUILT(); }

// The odd spelling is the method's real name, so callers have to use it as well.
void GfanProxy::startModfiyUserInfo() { NOT_BUILT(); }

void GfanProxy::startGfanLogout() { NOT_BUILT(); }

void GfanProxy::startGfanCharge() { NOT_BUILT(); }

// Returns nothing, so the answer can't be read from the call itself.
void GfanProxy::isOnekeyUser() { NOT_BUILT(); }

void GfanProxy::pay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                    double /*amount*/, double /*paid_amount*/, const std::string& /*uid*/) {
  NOT_BUILT();
}

// money is an int, but the amounts of pay are doubles. Passing 6.5 on without rounding would
// arrive as 6.
void GfanProxy::startGfanPay(const std::string& /*payName*/, const std::string& /*payDesc*/,
                             int /*money*/, const std::string& /*orderId*/) {
  NOT_BUILT();
}

DESCRIBE(SDK360Proxy, OldStoreProxy) {}

Ref<SDK360Proxy> SDK360Proxy::instance() { NOT_BUILT(); }

// The screen orientation is given at initialization.
void SDK360Proxy::init360SDK(bool /*landscape*/) { NOT_BUILT(); }

void SDK360Proxy::quitApp() { NOT_BUILT(); }

void SDK360Proxy::switchAccount() { NOT_BUILT(); }

void SDK360Proxy::showSettingIcon() { NOT_BUILT(); }

// Has no orderId; that value enters with startRealPay.
void SDK360Proxy::startPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                           double /*amount*/, double /*paid_amount*/, const std::string& /*uid*/,
                           const std::string& /*appName*/) {
  NOT_BUILT();
}

// Takes one amount, paid_amount, and drops the original amount that startPay receives.
void SDK360Proxy::startRealPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                               double /*paid_amount*/, const std::string& /*orderId*/,
                               const std::string& /*uid*/, const std::string& /*appName*/) {
  NOT_BUILT();
}

DESCRIBE(SDKEgameProxy, OldStoreProxy) {}

Ref<SDKEgameProxy> SDKEgameProxy::instance() { NOT_BUILT(); }

void SDKEgameProxy::quitApp() { NOT_BUILT(); }

void SDKEgameProxy::startPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                             double /*amount*/, double /*paid_amount*/,
                             const std::string& /*uid*/) {
  NOT_BUILT();
}

// Needs just the paid amount and the order id; goods and uid are not passed on here.
void SDKEgameProxy::startRealPay(double /*paid_amount*/, const std::string& /*orderId*/) {
  NOT_BUILT();
}

DESCRIBE(SDKPpsProxy, OldStoreProxy) {}

Ref<SDKPpsProxy> SDKPpsProxy::instance() { NOT_BUILT(); }

// Takes a server id, which the other init calls in these classes don't.
void SDKPpsProxy::initPpsSDK(int /*serverId*/) { NOT_BUILT(); }

void SDKPpsProxy::switchAccount() { NOT_BUILT(); }

void SDKPpsProxy::analysisCreateRole() { NOT_BUILT(); }

void SDKPpsProxy::analysisEnterGame() { NOT_BUILT(); }

// Amounts are ints here, unlike in the other stores. A double of 6.5 would be cut to 6 on the way
// in.
void SDKPpsProxy::startPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                           int /*amount*/, int /*paid_amount*/, const std::string& /*uid*/) {
  NOT_BUILT();
}

void SDKPpsProxy::startRealPay(int /*paid_amount*/, const std::string& /*orderId*/) { NOT_BUILT(); }
