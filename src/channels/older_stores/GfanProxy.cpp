/*
 * Starts payments for four stores in two steps. PostOrder first brings the order to the game's
 * service, and only when it is accepted does a callback open the store's own payment with the id
 * of that order. An order that is refused or lost therefore never reaches the store. The stores
 * differ in the length of the id, in the secure code and in the form in which the price is passed.
 */
#include "channels/older_stores/GfanProxy.h"

#include "engine/time/Routine.h"
#include "shop/catalogue/ShopItemDatabase.h"

DESCRIBE(GfanProxy, OldStoreProxy) {}

void GfanProxy::pay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                    double paid_amount, const std::string& uid) {
  // The strings are captured by copy, because the callback runs after this method has returned and
  // references to its arguments would no longer hold.
  const auto pay = [=, this](const std::string& orderId) {
    startGfanPay(goodsInfo, goodsInfo, static_cast<int>(paid_amount), orderId);
  };
  run(PostOrder({.goodsId = goodsId,
                 .amount = amount,
                 .paid_amount = paid_amount,
                 .uid = uid,
                 .secureCode = true},
                {this, pay}));
}

// The store counts in a currency of its own.
void GfanProxy::startGfanPay(const std::string& payName, const std::string& payDesc, int money,
                             const std::string& orderId) {
  // The product is cut to a whole number below, not rounded: with a rate of 2.5, money of 5 gives
  // 12.5, and 12 is passed on.
  const float exchanged = static_cast<float>(money) * ShopItemDatabase::exchangeRate();
  CallActivity("startGfanPay", {payName, payDesc, static_cast<int>(exchanged), orderId});
}

DESCRIBE(SDK360Proxy, OldStoreProxy) {}

void SDK360Proxy::startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                           double paid_amount, const std::string& uid, const std::string& appName) {
  const auto pay = [=, this](const std::string& orderId) {
    startRealPay(goodsInfo, goodsInfo, paid_amount, orderId, uid, appName);
  };
  // Both flags keep their defaults, so this order goes without the secure code and has an id of up
  // to 36 characters.
  run(PostOrder({goodsId, amount, paid_amount, uid}, {this, pay}));
}

void SDK360Proxy::startRealPay(const std::string& goodsId, const std::string& goodsInfo,
                               double paid_amount, const std::string& orderId,
                               const std::string& uid, const std::string& appName) {
  CallActivity("startPay", {goodsId, goodsInfo, paid_amount, orderId, uid, appName});
}

DESCRIBE(SDKEgameProxy, OldStoreProxy) {}

void SDKEgameProxy::startPay(const std::string& goodsId, const std::string& /*goodsInfo*/,
                             double amount, double paid_amount, const std::string& uid) {
  const auto pay = [=, this](const std::string& orderId) { startRealPay(paid_amount, orderId); };
  // This store's order asks for the short id, which is cut to 31 characters.
  run(PostOrder({.goodsId = goodsId,
                 .amount = amount,
                 .paid_amount = paid_amount,
                 .uid = uid,
                 .shortId = true},
                {this, pay}));
}

void SDKEgameProxy::startRealPay(double paid_amount, const std::string& orderId) {
  // The activity takes whole units here: a paid_amount of 6.5 is passed as 6.
  CallActivity("startPay", {static_cast<int>(paid_amount), orderId});
}

DESCRIBE(SDKPpsProxy, OldStoreProxy) {}

void SDKPpsProxy::startPay(const std::string& goodsId, const std::string& /*goodsInfo*/, int amount,
                           int paid_amount, const std::string& uid) {
  const auto pay = [=, this](const std::string& orderId) { startRealPay(paid_amount, orderId); };
  // The casts are needed, as list initialization does not allow an int variable to turn into a
  // double by itself.
  run(PostOrder({goodsId, double(amount), double(paid_amount), uid}, {this, pay}));
}

void SDKPpsProxy::startRealPay(int paid_amount, const std::string& orderId) {
  // The id goes over as a pair of key and value, so the order "ab12" arrives as "order_id=ab12".
  CallActivity("startPay", {paid_amount, "order_id=" + orderId});
}
