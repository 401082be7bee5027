/*
 * Keeps one entry for a loaded bundle, with the number of uses that were taken and not yet given
 * back. LoadBundle raises the count, RemoveBundleByName lowers it, and RemoveBundle finds the name
 * for a bundle first. Atlases are announced on the first load and before the last use unloads the
 * bundle.
 */
#include "scripting/SkrelAssetbundleManager.h"

#include "engine/draw/Atlas.h"
#include "engine/store/Bundle.h"
#include "scripting/AppConst.h"

namespace SkrelFramework {

DESCRIBE(SkrelAssetbundleManager, Object) {
  FUNCTIONS(Instance, LoadBundle, RemoveBundleByName, RemoveBundle, LoadBundleFromFile,
            SetAtlasDelegate);
}

Ref<Bundle> SkrelAssetbundleManager::LoadBundle(const std::string& abName) {
  if (WeakAbRef* const known = mAbDict.find(abName)) {
    ++known->count;
    return known->asset;
  }
  const Ref<Bundle> bundle = LoadBundleFromFile(abName);
  if (!bundle) return nullptr;
  mAbDict[abName] = {abName, bundle, 1};
  AnnounceAtlases(true, *bundle);
  return bundle;
}

Ref<Bundle> SkrelAssetbundleManager::LoadBundleFromFile(const std::string& abName) {
  return Bundle::load(Bundle::file(AppConst::AppPersistentDataPath(), abName));
}

void SkrelAssetbundleManager::RemoveBundleByName(const std::string& assetName) {
  WeakAbRef* const known = mAbDict.find(assetName);
  // After two loads the first removal leaves 1 and stops here; the second reaches 0 and unloads.
  if (!known || --known->count > 0) return;
  const Ref<Bundle> bundle = known->asset;
  mAbDict.remove(assetName);
  if (!bundle) return;
  AnnounceAtlases(false, *bundle);
  bundle->unloadWithAssets();
  Asset::unloadUnused();
}

void SkrelAssetbundleManager::RemoveBundle(Bundle* ab) {
  for (const auto& [name, known] : mAbDict) {
    // The name is copied because the removal may destroy the entry it belongs to, and the return
    // ends the loop before it steps on through a changed dictionary.
    if (ab && known.asset == ab) return RemoveBundleByName(std::string(name));
  }
}

void SkrelAssetbundleManager::AnnounceAtlases(bool add, Bundle& bundle) {
  if (!mAtlasDlg) return;
  for (Object* const asset : bundle.loadAll()) {
    if (auto* const atlas = dynamic_cast<Atlas*>(asset)) mAtlasDlg(add, atlas);
  }
}

}  // namespace SkrelFramework
