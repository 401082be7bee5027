#include "channels/IOSTorviJailbreakProxy.h"

namespace QuvSP {

DESCRIBE(IOSTorviJailbreakProxy, VQPlatform) {}

}  // namespace QuvSP
