/*
 * Describes a common iOS channel and three channels derived from it. The payment methods belong to
 * the base, and the three add none of their own, so they differ from one another only in type.
 */
#include "channels/AIosChannelProxy.h"

namespace QuvSP {

DESCRIBE(AIosChannelProxy, IPlatform) { HANDLERS(OnPayResult); }

PaySolutionList AIosChannelProxy::PaySolutions() { NOT_BUILT(); }

// The original price comes just before the price and both are doubles, so the compiler does not
// notice a swap.
bool AIosChannelProxy::QuvPay(const std::string& /*orderId*/, const std::string& /*package_id*/,
                              const std::string& /*productId*/, const std::string& /*productName*/,
                              double /*productOrignalPrice*/, double /*productPrice*/,
                              const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

void AIosChannelProxy::QuvStartSdkPay(const std::string& /*package_id*/,
                                      const std::string& /*productId*/,
                                      const std::string& /*productName*/,
                                      double /*productOrignalPrice*/, double /*productPrice*/,
                                      const std::string& /*uid*/) {
  NOT_BUILT();
}

void AIosChannelProxy::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

void AIosChannelProxy::OnPayResult(const std::string& /*text*/) { NOT_BUILT(); }

// An empty list: this class adds nothing to what AIosChannelProxy describes.
DESCRIBE(IOSChannelQelProxy, AIosChannelProxy) {}

DESCRIBE(IOSChannelQuvProxy, AIosChannelProxy) {}

DESCRIBE(IOSChannelPlovaProxy, AIosChannelProxy) {}

}  // namespace QuvSP
