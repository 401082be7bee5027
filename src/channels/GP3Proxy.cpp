#include "channels/GP3Proxy.h"

namespace QuvSP {

DESCRIBE(GP3Proxy, VQPlatform) {}

DESCRIBE(GP3Proxy::NativeData) {}

DESCRIBE(GP3Proxy::UserRecord, GP3Proxy::NativeData) {}

}  // namespace QuvSP
