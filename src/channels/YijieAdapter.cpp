#include "channels/YijieAdapter.h"

namespace QuvSP {

DESCRIBE(YijieAdapter, IPlatform) {}

DESCRIBE(YijieAdapter::QuvUserData) {}

DESCRIBE(YijiePlatform, YijieAdapter) {}

}  // namespace QuvSP
