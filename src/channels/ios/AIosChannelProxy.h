// The adapter of channels on iOS that pay through a payment aggregator or Alipay. They differ in
// nothing but their site id.
#pragma once

#include "channels/platform/IPlatform.h"

namespace QuvSP {

class AIosChannelProxy : public IPlatform {
 public:
  PaySolutionList PaySolutions() override;
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  void QuvStartSdkPay(const std::string& package_id, const std::string& productId,
                      const std::string& productName, double productOrignalPrice,
                      double productPrice, const std::string& uid) override;
  void SetFormCustomParameter(OrderForm& form) override;
  void OnPayResult(const std::string& text);  // the aggregator's answer

 private:
  std::shared_ptr<PayDescInfo> mPayInfo;  // until the player has chosen how to pay
  bool mIsUnknowInited = false;           // the aggregator is
  std::string mSdk;                       // target of calls to it, see NativeBridge
  DESCRIBED(AIosChannelProxy)
};

class IOSChannelQelProxy : public AIosChannelProxy, public PlatformInstance<IOSChannelQelProxy> {
 public:
  static constexpr int SiteId = 25;
  DESCRIBED(IOSChannelQelProxy)
};

class IOSChannelQuvProxy : public AIosChannelProxy, public PlatformInstance<IOSChannelQuvProxy> {
 public:
  static constexpr int SiteId = 26;
  DESCRIBED(IOSChannelQuvProxy)
};

class IOSChannelPlovaProxy : public AIosChannelProxy,
                             public PlatformInstance<IOSChannelPlovaProxy> {
 public:
  static constexpr int SiteId = 27;
  DESCRIBED(IOSChannelPlovaProxy)
};

}  // namespace QuvSP
