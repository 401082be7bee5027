#include "channels/OfficalProxy.h"

namespace QuvSP {

DESCRIBE(JinliProxy, ZVSdkAdapter) {}

DESCRIBE(JinliUserData, SdkUserData) {}

DESCRIBE(OfficalProxy, ZVSdkAdapter) {}

}  // namespace QuvSP
