/*
 * Describes an iOS platform based on VQPlatform that has its own list of payment solutions and its
 * own payment call.
 */
#include "channels/IOSTorviJailbreakProxy.h"

namespace QuvSP {

DESCRIBE(IOSTorviJailbreakProxy, VQPlatform) {}

PaySolutionList IOSTorviJailbreakProxy::PaySolutions() { NOT_BUILT(); }

// Answers with a bool. The original price precedes the price, and both are doubles.
bool IOSTorviJailbreakProxy::QuvPay(const std::string& /*orderId*/,
                                    const std::string& /*package_id*/,
                                    const std::string& /*productId*/,
                                    const std::string& /*productName*/,
                                    double /*productOrignalPrice*/, double /*productPrice*/,
                                    const std::string& /*uid*/, const std::string& /*desc*/) {
  NOT_BUILT();
}

}  // namespace QuvSP
