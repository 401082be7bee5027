#include "scripting/SkrelAssetbundleManager.h"

namespace SkrelFramework {

DESCRIBE(SkrelAssetbundleManager) {}

DESCRIBE(SkrelAssetbundleManager::WeakAbRef) {}

}  // namespace SkrelFramework
