#include "channels/YiJieProxyV3.h"

namespace QuvSP {

DESCRIBE(YiJieBtProxy, YijiePlatform) {}

DESCRIBE(YiJieKeku001Proxy, YijiePlatform) {}

DESCRIBE(YiJieProxyV3, YijiePlatform) {}

}  // namespace QuvSP
