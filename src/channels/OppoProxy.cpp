#include "channels/OppoProxy.h"

namespace QuvSP {

DESCRIBE(OppoProxy, ZVSdkAdapter) {}

DESCRIBE(OppoUserData) {}

DESCRIBE(VivoProxy, ZVSdkAdapter) {}

DESCRIBE(VivoRoleData) {}

}  // namespace QuvSP
