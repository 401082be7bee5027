// Bundles that were downloaded with the scripts, counted by their users. It also tells the UI which
// atlases come and go with them.
#pragma once

#include "core/patterns/Singleton.h"

class Atlas;
class Bundle;

namespace SkrelFramework {

class SkrelAssetbundleManager : public Gof::Singleton<SkrelAssetbundleManager> {
 public:
  using AtlasDlg = Delegate<void(bool add, Ref<Atlas> atlas)>;

  // Each load counts one use, which must be given back; none when there is no such bundle.
  Ref<Bundle> LoadBundle(const std::string& abName);
  void RemoveBundleByName(const std::string& assetName);
  void RemoveBundle(Bundle* ab);
  Ref<Bundle> LoadBundleFromFile(const std::string& abName);  // not counted
  void SetAtlasDelegate(const AtlasDlg& dlg) { mAtlasDlg = dlg; }

 private:
  struct WeakAbRef {
    std::string abName;
    Ref<Bundle> asset;
    int count = 0;
  };

  void AnnounceAtlases(bool add, Bundle& bundle);

  Dictionary<std::string, WeakAbRef> mAbDict;
  AtlasDlg mAtlasDlg;
  DESCRIBED(SkrelAssetbundleManager)
};

}  // namespace SkrelFramework
