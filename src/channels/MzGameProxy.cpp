#include "channels/MzGameProxy.h"

DESCRIBE(MzGameProxy, OldStoreProxy) {}

MzGameProxy* MzGameProxy::instance() { NOT_BUILT(); }

void MzGameProxy::login() { NOT_BUILT(); }

void MzGameProxy::startPay(const std::string& /*goodsId*/, const std::string& /*goodsInfo*/,
                           double /*amount*/, double /*paid_amount*/, const std::string& /*uid*/) {
  NOT_BUILT();
}

void MzGameProxy::startRealPay(const std::string& /*productId*/, const std::string& /*orderId*/,
                               int /*buyCount*/, const std::string& /*userInfo*/,
                               const std::string& /*amount*/, const std::string& /*productSubject*/,
                               const std::string& /*productBody*/,
                               const std::string& /*productUnit*/, const std::string& /*appId*/,
                               const std::string& /*uid*/, const std::string& /*perPrice*/,
                               std::int64_t /*createTime*/, int /*payType*/,
                               const std::string& /*sign*/) {
  NOT_BUILT();
}
