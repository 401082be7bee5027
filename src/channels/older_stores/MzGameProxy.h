// The store MZ, whose order is a form of its own and is answered in JSON.
#pragma once

#include "channels/older_stores/OldStoreProxy.h"

class MzGameProxy : public OldStoreProxy {
 public:
  static MzGameProxy* instance() { return TheStore<MzGameProxy>("MzGameProxy"); }

  void login() { CallActivity("login"); }
  void startPay(const std::string& goodsId, const std::string& goodsInfo, double amount,
                double paid_amount, const std::string& uid);

 private:
  Routine Pay(std::string goodsId, std::string goodsInfo, double price, std::string uid);
  DESCRIBED(MzGameProxy)
};
