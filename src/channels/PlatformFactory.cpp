#include "channels/PlatformFactory.h"

namespace QuvSP {

DESCRIBE(PlatformFactory, DataAsset) {}

DESCRIBE(PlatformFactory::PlatformCls) {}

DESCRIBE(ZVPlatformAssets, DataAsset) {}

DESCRIBE(ZVPlatformAssets::PlatformSetting) {}

}  // namespace QuvSP
