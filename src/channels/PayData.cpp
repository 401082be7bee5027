/*
 * Describes the payment enums and records; CustomIAPData sits in namespace Conf but has
 * QuvSP::PayData as its base.
 */
#include "channels/PayData.h"

namespace QuvSP {

DESCRIBE_ENUM(IAPMode) { MEMBERS(); }

DESCRIBE_ENUM(OpenMode) { MEMBERS(); }

DESCRIBE(PayData) {}

DESCRIBE(PayDescInfo) {}

DESCRIBE(WebResponeData) {}

}  // namespace QuvSP

namespace Conf {

DESCRIBE(CustomIAPData, QuvSP::PayData) {}

}  // namespace Conf
