#include "core/AssetbundleManager.h"

namespace ZVTools {

DESCRIBE(AssetbundleManager) {}

DESCRIBE(AssetbundleManager::AbWaitRef) {}

DESCRIBE(AssetbundleManager::AssetBundleRef) {}

}  // namespace ZVTools
