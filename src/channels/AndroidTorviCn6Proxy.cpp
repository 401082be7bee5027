#include "channels/AndroidTorviCn6Proxy.h"

namespace QuvSP {

DESCRIBE(AndroidTorviCn6Proxy, AUnknowPlatform) {}

DESCRIBE(AndroidTorviCn6Proxy::PayReq) {}

DESCRIBE(AndroidTorviJaibreakProxy, AUnknowPlatform) {}

DESCRIBE(AndroidTorviJaibreakProxy::PayReq) {}

}  // namespace QuvSP
