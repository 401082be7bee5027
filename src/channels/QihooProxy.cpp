#include "channels/QihooProxy.h"

namespace QuvSP {

DESCRIBE(LenovoProxy, ZVSdkAdapter) {}

DESCRIBE(QihooOpenIdData) {}

DESCRIBE(QihooProxy, ZVSdkAdapter) {}

DESCRIBE(QihooRoleData) {}

DESCRIBE(QihooUserData) {}

DESCRIBE(UcProxy, ZVSdkAdapter) {}

}  // namespace QuvSP
