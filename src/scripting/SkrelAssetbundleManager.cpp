#include "scripting/SkrelAssetbundleManager.h"

namespace SkrelFramework {

DESCRIBE(SkrelAssetbundleManager) {
  FUNCTIONS(Instance, LoadBundle, RemoveBundleByName, RemoveBundle, LoadBundleFromFile,
            SetAtlasDelegate);
}

Ref<Bundle> SkrelAssetbundleManager::LoadBundle(const std::string& /*abName*/) { NOT_BUILT(); }

void SkrelAssetbundleManager::RemoveBundleByName(const std::string& /*assetName*/) { NOT_BUILT(); }

void SkrelAssetbundleManager::RemoveBundle(Bundle* /*ab*/) { NOT_BUILT(); }

Ref<Bundle> SkrelAssetbundleManager::LoadBundleFromFile(const std::string& /*abName*/) {
  NOT_BUILT();
}

}  // namespace SkrelFramework
