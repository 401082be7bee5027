/*
 * Offers two ways to pay and answers a payment request with a log entry alone. The list of ways is
 * built on first use and kept for later calls.
 */
#include "channels/ios/IOSTorviJailbreakProxy.h"

#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"

namespace QuvSP {

DESCRIBE(IOSTorviJailbreakProxy, VQPlatform) {}

// Callers receive the kept list itself, not a copy, so an entry changed by one of them is changed
// for the next.
PaySolutionList IOSTorviJailbreakProxy::PaySolutions() {
  if (!mSolutions) {
    mSolutions = std::make_shared<PaySolutionList::element_type>();
    for (const auto& [mode, alias] :
         {std::pair(IAPMode::Abc0005, "支付宝支付"), std::pair(IAPMode::Abc0010, "微信支付")}) {
      mSolutions->push_back(std::make_shared<PayData>());
      mSolutions->back()->mode = int(mode);
      mSolutions->back()->alias = alias;
    }
  }
  return mSolutions;
}

bool IOSTorviJailbreakProxy::QuvPay(const std::string& /*orderId*/,
                                    const std::string& /*package_id*/, const std::string& productId,
                                    const std::string& productName, double /*productOrignalPrice*/,
                                    double productPrice, const std::string& /*uid*/,
                                    const std::string& /*desc*/) {
  ZVTools::ZVGdb::L(fmt::format("pay=>{},name=>{},price=>{},site_id=>{}", productId, productName,
                                productPrice, ServerConfig::IntSiteID()));
  // The answer is false whatever the arguments, since no payment has been started.
  return false;
}

}  // namespace QuvSP
