// Script modules that lie in bundles, found by their folded name:
// "notice.firstgamenoticectrl.lua.txt". Which bundles there are stands in a file beside them.
#pragma once

#include "core/patterns/Singleton.h"

class Bundle;

namespace SkrelFramework {

// Numbers above 0 switch something on.
struct LuaBuildConf {
  int LuaBundleMode = -1;                   // scripts come from the bundles, not from loose files
  int LuaCryptoMode = -1;                   // the bundles are scrambled
  std::vector<std::string> LuaBundleNames;  // files, in the order loaded
  DESCRIBED(LuaBuildConf)
};

class LuaAssetbundUtil : public Gof::Singleton<LuaAssetbundUtil> {
 public:
  void LoadAllLuaDatas();
  void LoadLuaBuildConf();
  void LoadLuaAssetbundles();
  bool IsLuaBundleMode() const { return mBuildCfg && mBuildCfg->LuaBundleMode > 0; }

  // The text of a module, or none.
  std::optional<std::string> LoadLuaFromAssetbundle(const std::string& name);

  // In place. The second one takes the first so many bytes and one fixed value for all of them.
  static void CryptoAssetbundleBytes(std::string& bts);
  static void EditorDecodeBytes(std::vector<std::uint8_t>& bts, int size);

  // Names by which bundles are built: the folded name of an asset, the bundle and the file of a
  // module.
  static std::string ParseAssetName2FldName(const std::string& assetName);
  static std::string ParseAssetbundleName(const std::string& topName, const std::string& name);
  static std::string ParseFolderName(const std::string& name);

 private:
  struct AssetAbRef {
    std::string fldName;
    std::string assetName;  // its path in the bundle
    Ref<Bundle> luaAb;
  };

  std::shared_ptr<LuaBuildConf> mBuildCfg;
  std::shared_ptr<Dictionary<std::string, AssetAbRef>> mLuaAbDict;  // built once
  DESCRIBED(LuaAssetbundUtil)
};

}  // namespace SkrelFramework
