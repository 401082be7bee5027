#include "scripting/LuaAssetbundUtil.h"

namespace SkrelFramework {

DESCRIBE(LuaBuildConf) { FIELDS(LuaBundleMode, LuaCryptoMode, LuaBundleNames); }

DESCRIBE(LuaAssetbundUtil) {}

void LuaAssetbundUtil::LoadAllLuaDatas() { NOT_BUILT(); }

void LuaAssetbundUtil::LoadLuaBuildConf() { NOT_BUILT(); }

void LuaAssetbundUtil::LoadLuaAssetbundles() { NOT_BUILT(); }

std::optional<std::string> LuaAssetbundUtil::LoadLuaFromAssetbundle(const std::string& /*name*/) {
  NOT_BUILT();
}

void LuaAssetbundUtil::CryptoAssetbundleBytes(std::string& /*bts*/) { NOT_BUILT(); }

void LuaAssetbundUtil::EditorDecodeBytes(std::vector<std::uint8_t>& /*bts*/, int /*size*/) {
  NOT_BUILT();
}

std::string LuaAssetbundUtil::ParseAssetName2FldName(const std::string& /*assetName*/) {
  NOT_BUILT();
}

std::string LuaAssetbundUtil::ParseAssetbundleName(const std::string& /*topName*/,
                                                   const std::string& /*name*/) {
  NOT_BUILT();
}

std::string LuaAssetbundUtil::ParseFolderName(const std::string& /*name*/) { NOT_BUILT(); }

}  // namespace SkrelFramework
