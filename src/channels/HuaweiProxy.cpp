#include "channels/HuaweiProxy.h"

namespace QuvSP {

DESCRIBE(HuaweiProductData, SdkProductData) {}

DESCRIBE(HuaweiProxy, ZVSdkAdapter) {}

}  // namespace QuvSP
