/*
 * Reads the build configuration, opens the script bundles it lists and indexes their assets by
 * folded name, so that a module is found by the name a script asks for. The configuration has to
 * be read before the bundles, because without it bundle mode counts as off and nothing is loaded.
 * ParseAssetName2FldName and the key in LoadLuaFromAssetbundle must fold names in the same way, or
 * lookups miss.
 */
#include "scripting/LuaAssetbundUtil.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Bundle.h"
#include "engine/store/TextAsset.h"
#include "scripting/AppConst.h"
#include "scripting/SignedScripts.h"

namespace SkrelFramework {

DESCRIBE(LuaBuildConf) { FIELDS(LuaBundleMode, LuaCryptoMode, LuaBundleNames); }

DESCRIBE(LuaAssetbundUtil) {}

void LuaAssetbundUtil::LoadAllLuaDatas() {
  LoadLuaBuildConf();
  LoadLuaAssetbundles();
}

void LuaAssetbundUtil::LoadLuaBuildConf() {
  const std::string name = std::string("lua/") + AppConst::LuaBuildConfName;
  const std::string folder = AppConst::AppPersistentDataPath();
  const std::optional<std::string> text = SignedScripts(folder).read(name);
  if (!text) return Log::error("can not find conf {}{}", folder, name);
  mBuildCfg = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<LuaBuildConf>(
      VqJson::RuntimeJSON::jsonDecode(*text));
}

void LuaAssetbundUtil::LoadLuaAssetbundles() {
  // Once the index exists, later calls do nothing, even if the configuration has been read again
  // or some bundles failed.
  if (!IsLuaBundleMode() || mLuaAbDict) return;
  mLuaAbDict = std::make_shared<Dictionary<std::string, AssetAbRef>>();
  const SignedScripts scripts(AppConst::AppPersistentDataPath());
  for (const std::string& file : mBuildCfg->LuaBundleNames) {
    std::optional<std::string> bytes = scripts.read("lua/" + file);
    // The bytes are unscrambled before the bundle is opened from them.
    if (bytes && mBuildCfg->LuaCryptoMode > 0) CryptoAssetbundleBytes(*bytes);
    const Ref<Bundle> bundle = bytes ? Bundle::fromBytes(file, std::move(*bytes)) : nullptr;
    if (!bundle) {
      Log::error("the script bundle {} is left out: it cannot be loaded", file);
      continue;
    }
    for (const std::string& asset : bundle->names()) {
      const std::string folded = ParseAssetName2FldName(asset);
      // The first bundle in the list wins; a later asset with the same folded name is logged and
      // left out.
      if (mLuaAbDict->contains(folded)) {
        Log::error("the is same fldName in dict {},{}", folded, asset);
      } else {
        (*mLuaAbDict)[folded] = {folded, asset, bundle};
      }
    }
  }
}

std::optional<std::string> LuaAssetbundUtil::LoadLuaFromAssetbundle(const std::string& name) {
  // "Notice/FirstGameNoticeCtrl" becomes "notice.firstgamenoticectrl.lua.txt".
  const std::string key = text::lower(text::replace(name, "/", ".") + AppConst::LuaExtName);
  const AssetAbRef* const found = mLuaAbDict ? mLuaAbDict->find(key) : nullptr;
  const auto* const script =
      found && found->luaAb ? found->luaAb->load<TextAsset>(found->assetName) : nullptr;
  return script ? std::optional(script->text()) : std::nullopt;
}

void LuaAssetbundUtil::CryptoAssetbundleBytes(std::string& bts) {
  const std::string& key = ScriptKeys::get().scrambleKey;
  // Byte i is combined with key byte i % key.size(), so a second pass restores the text. An empty
  // key ends the loop before the modulo could divide by zero.
  for (std::size_t i = 0; i < bts.size() && !key.empty(); ++i) bts[i] ^= key[i % key.size()];
}

void LuaAssetbundUtil::EditorDecodeBytes(std::vector<std::uint8_t>& bts, int size) {
  // All key bytes are folded into one by XOR: 1, 2 and 4 would give 7.
  std::uint8_t all = 0;
  for (const char part : ScriptKeys::get().scrambleKey) all ^= static_cast<std::uint8_t>(part);
  const int count = std::min(size, static_cast<int>(bts.size()));
  for (int i = 0; i < count; ++i) bts[static_cast<std::size_t>(i)] ^= all;
}

std::string LuaAssetbundUtil::ParseAssetName2FldName(const std::string& assetName) {
  std::string folded = assetName;
  // The folder is compared in lower case with assetName as it stands.
  // "assets/skrelframework/zvlua/notice/a.lua.txt" loses its folder and becomes
  // "notice.a.lua.txt".
  for (const char* const folder : AppConst::GameSrcLuaDirs) {
    const std::string above = text::lower(std::string("Assets/") + folder);
    if (assetName.find(above) == std::string::npos) continue;
    folded = text::replace(assetName, above + "/", "");
    break;
  }
  return text::replace(folded, "/", ".");
}

std::string LuaAssetbundUtil::ParseAssetbundleName(const std::string& topName,
                                                   const std::string& name) {
  const std::string module = text::lower(text::replace(name, "/", "."));
  const std::size_t dot = module.rfind('.');
  const bool inFolder = dot != std::string::npos && dot > 0;
  const std::string bundle = topName + (inFolder ? "_" + module.substr(0, dot) : "");
  // With topName "lua", "Notice/FirstGameNoticeCtrl" gives "lua_notice.corvu3d" and a name without
  // a folder gives "lua.corvu3d". The extension is added after the replacement, so its dot stays.
  return text::replace(bundle, ".", "_") + AppConst::AbExtName;
}

std::string LuaAssetbundUtil::ParseFolderName(const std::string& name) {
  // Dots turn into slashes before the extension is added, so those of ".lua.txt" remain.
  return text::lower(text::replace(name, ".", "/") + AppConst::LuaExtName);
}

}  // namespace SkrelFramework
