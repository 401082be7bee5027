#include "channels/BamenProxy.h"

namespace QuvSP {

DESCRIBE(BamenProxy, VQPlatform) {}

DESCRIBE(BamenProxy::NativeData) {}

DESCRIBE(BamenProxy::LoginData, BamenProxy::NativeData) {}

DESCRIBE(BamenProxy::OrderRspData) {}

DESCRIBE(BamenProxy::SdkPayData, BamenProxy::NativeData) {}

}  // namespace QuvSP
