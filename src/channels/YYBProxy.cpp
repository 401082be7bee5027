#include "channels/YYBProxy.h"

namespace QuvSP {

DESCRIBE(YYBProxy, VQPlatform) {}

DESCRIBE(YYBProxy::OrderData) {}

DESCRIBE(YYBProxy::PayData) {}

DESCRIBE(YYBProxy::UserRecord) {}

DESCRIBE(YYBProxy::WxPayReq) {}

}  // namespace QuvSP
