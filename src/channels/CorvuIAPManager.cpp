#include "channels/CorvuIAPManager.h"

namespace QuvSP {

DESCRIBE(CorvuIAPManager, Component) {}

DESCRIBE_ENUM(CorvuIAPManager::CorvuIAPSk) { MEMBERS(); }

DESCRIBE(IAPValidatedConf) {}

DESCRIBE(ProductProcessResult) {}

DESCRIBE(ReceiptData) {}

DESCRIBE(RefreshProductResult) {}

}  // namespace QuvSP
