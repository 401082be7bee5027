// The shared cache of resource bundles. A bundle is loaded once however many users it has, and goes
// when the last of them frees it. Bundles that the scripts have loaded are taken from there.
#pragma once

#include "core/patterns/Singleton.h"

class Bundle;

namespace ZVTools {

class AssetbundleManager : public Gof::Singleton<AssetbundleManager> {
 public:
  using Loaded = Delegate<void(Ref<Bundle> bundle, const std::string& args)>;

  // Each load counts one use; none when there is no such bundle.
  Ref<Bundle> LoadAssetBundleImmediate(const std::string& name);
  // Calls back at once or in a later frame.
  void LoadAssetBundle(const std::string& name, const std::string& args, const Loaded& dlg);
  void FreeAssetBundle(const std::string& name);

  void UnloadUnusedAssetsByManual();
  void OnAssetbundleLoaded(const std::string& name, Ref<Bundle> bundle);

 private:
  struct AssetBundleRef {
    int cnt = 0;
    Ref<Bundle> ab;
    bool loading = false;
  };
  struct AbWaitRef {
    std::string assetName;
    Loaded dlg;
    std::string args;
  };

  Dictionary<std::string, AssetBundleRef> mAssetDict;
  std::vector<AbWaitRef> mAbWaits;
  bool mUseManualGc = false;  // each release also unloads whatever nothing refers to: costly
  DESCRIBED(AssetbundleManager)
};

}  // namespace ZVTools
