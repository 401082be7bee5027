/*
 * Describes AssetbundleManager to reflection without fields; each method body is NOT_BUILT()
 * alone, and the parameter names are commented out because nothing reads them.
 */
#include "core/AssetbundleManager.h"

namespace ZVTools {

DESCRIBE(AssetbundleManager) {}

Ref<Bundle> AssetbundleManager::LoadAssetBundleImmediate(const std::string& /*name*/) {
  // No Ref is returned after this, so NOT_BUILT() must not come back.
  NOT_BUILT();
}

void AssetbundleManager::LoadAssetBundle(const std::string& /*name*/, const std::string& /*args*/,
                                         const Loaded& /*dlg*/) {
  NOT_BUILT();
}

void AssetbundleManager::FreeAssetBundle(const std::string& /*name*/) { NOT_BUILT(); }

void AssetbundleManager::UnloadUnusedAssetsByManual() { NOT_BUILT(); }

void AssetbundleManager::OnAssetbundleLoaded(const std::string& /*name*/, Ref<Bundle> /*bundle*/) {
  NOT_BUILT();
}

}  // namespace ZVTools
