#include "channels/XiaomiProxy.h"

namespace QuvSP {

DESCRIBE(MeizuProxy, ZVSdkAdapter) {}

DESCRIBE(MeizuRoleData) {}

DESCRIBE(XiaoMiSessionData) {}

DESCRIBE(XiaomiProxy, ZVSdkAdapter) {}

DESCRIBE(XiaomiRoleData) {}

}  // namespace QuvSP
