// Names that several screens use.
#pragma once

namespace QuvUI {

struct ZVUiDefines {
  static constexpr const char* cLegacyAbName = "LegacyUis";  // the bundle of the older screens
  static constexpr const char* cSkinLuaProxy = "UiSkin.SkinLuaProxy";  // the scripts of the skins
  DESCRIBED(ZVUiDefines)
};

}  // namespace QuvUI
