#include "channels/AndroidJinyaoshiProxy.h"

namespace QuvSP {

DESCRIBE(AndroidJinyaoshiProxy, AUnknowPlatform, ICustomAccount) {}

DESCRIBE(AndroidJinyaoshiProxy::PayReq) {}

}  // namespace QuvSP
