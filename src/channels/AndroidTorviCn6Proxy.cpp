#include "channels/AndroidTorviCn6Proxy.h"

namespace QuvSP {

DESCRIBE(AndroidTorviCn6Proxy, AndroidActivityPlatform) {}

void AndroidTorviCn6Proxy::QuvLogin() { NOT_BUILT(); }

DESCRIBE(AndroidTorviJaibreakProxy, AndroidActivityPlatform) {}

}  // namespace QuvSP
