// A build for iOS that logs in with the id of the device and only logs its payments.
#pragma once

#include "channels/platform/IPlatform.h"

namespace QuvSP {

class IOSTorviJailbreakProxy : public VQPlatform, public PlatformInstance<IOSTorviJailbreakProxy> {
 public:
  static constexpr int SiteId = 602;

  PaySolutionList PaySolutions() override;
  bool QuvPay(const std::string& orderId, const std::string& package_id,
              const std::string& productId, const std::string& productName,
              double productOrignalPrice, double productPrice, const std::string& uid,
              const std::string& desc) override;
  DESCRIBED(IOSTorviJailbreakProxy)
};

}  // namespace QuvSP
