/*
 * Hands out bundles by name, asking the scripts' manager first and its own counted records second.
 * A request that comes while a record is loading waits in mAbWaits until OnAssetbundleLoaded
 * serves it. FreeAssetBundle takes uses off the same count and lets the bundle go at the last one.
 */
#include "scripting/AssetbundleManager.h"

#include "engine/store/Bundle.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelAssetbundleManager.h"

using QuvLua::QelCsProxy;
using SkrelFramework::SkrelAssetbundleManager;

namespace ZVTools {

DESCRIBE(AssetbundleManager) {}

Ref<Bundle> AssetbundleManager::LoadAssetBundleImmediate(const std::string& name) {
  if (name.empty()) return nullptr;
  // A bundle found here gets no record and no count in mAssetDict.
  if (const auto bundle = SkrelAssetbundleManager::Instance()->LoadBundle(name)) return bundle;
  AssetBundleRef& record = mAssetDict[name];
  // Also taken while an asynchronous load is under way: the bundle is loaded here at once, and
  // OnAssetbundleLoaded later finds ab set and unloads its own copy if that is another one.
  if (record.loading || !record.ab) {
    record.ab = QelCsProxy::Instance()->LoadAssetbundle(name);
    record.loading = false;
  }
  ++record.cnt;
  return record.ab;
}

void AssetbundleManager::LoadAssetBundle(const std::string& name, const std::string& args,
                                         const Loaded& dlg) {
  if (name.empty()) return;
  if (const auto bundle = SkrelAssetbundleManager::Instance()->LoadBundle(name)) {
    dlg(bundle, args);
    return;
  }
  AssetBundleRef* record = mAssetDict.find(name);
  if (record && !record->loading) {
    ++record->cnt;
    dlg(record->ab, args);
    return;
  }
  // Queued before the load starts, so that the request is already in the list whenever the answer
  // comes.
  mAbWaits.push_back({name, dlg, args});
  // A load of this name is running already, and its answer serves this request too.
  if (record) return;
  mAssetDict[name].loading = true;
  QelCsProxy::Instance()->LoadAssetBundleAsync(name,
                                               {this, &AssetbundleManager::OnAssetbundleLoaded});
}

void AssetbundleManager::FreeAssetBundle(const std::string& name) {
  if (name.empty()) return;
  SkrelAssetbundleManager::Instance()->RemoveBundleByName(name);
  AssetBundleRef* record = mAssetDict.find(name);
  if (!record) return;
  // With cnt at 2, the first release leaves 1 and keeps the bundle; the second reaches 0 and
  // unloads it.
  if (record->loading || --record->cnt <= 0) {
    if (record->ab) record->ab->unloadWithAssets();
    mAssetDict.remove(name);
  }
  UnloadUnusedAssetsByManual();
}

void AssetbundleManager::UnloadUnusedAssetsByManual() {
  if (mUseManualGc) Asset::unloadUnused();
}

void AssetbundleManager::OnAssetbundleLoaded(const std::string& name, Ref<Bundle> bundle) {
  // Somebody may have loaded the same bundle at once meanwhile: then that one stays.
  AssetBundleRef& record = mAssetDict[name];
  record.loading = false;
  if (!record.ab) {
    record.ab = bundle;
  } else if (bundle && bundle != record.ab) {
    bundle->unloadWithAssets();
  }

  // All are counted before the first is called, which may free the bundle again.
  std::vector<AbWaitRef> served;
  std::erase_if(mAbWaits, [&](const AbWaitRef& wait) {
    if (wait.assetName != name) return false;
    served.push_back(wait);
    return true;
  });
  record.cnt += static_cast<int>(served.size());
  // A callback may remove the record, so the bundle is held here and record is not touched again.
  const Ref<Bundle> held = record.ab;
  for (auto wait = served.rbegin(); wait != served.rend(); ++wait) {
    guarded("a user of the bundle " + name, [&] { wait->dlg(held, wait->args); });
  }
}

}  // namespace ZVTools
