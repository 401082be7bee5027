// The store MZ, whose order is a form of its own and is answered in JSON.
#pragma once

#include "channels/OldStoreProxy.h"

class MzGameProxy : public OldStoreProxy {
 public:
  static MzGameProxy* instance();  // made when it is missing

  void login();
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid);
  void startRealPay(const std::string& productId, const std::string& orderId, int buyCount,
                    const std::string& userInfo, const std::string& amount,
                    const std::string& productSubject, const std::string& productBody,
                    const std::string& productUnit, const std::string& appId,
                    const std::string& uid, const std::string& perPrice, std::int64_t createTime,
                    int payType, const std::string& sign);
  DESCRIBED(MzGameProxy)
};
