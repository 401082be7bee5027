#include "channels/BaiduProxy.h"

namespace QuvSP {

DESCRIBE(BaiduProxy, ZVSdkAdapter) {}

}  // namespace QuvSP
