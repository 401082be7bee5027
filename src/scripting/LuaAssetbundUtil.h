#pragma once

namespace SkrelFramework {

struct LuaAssetbundUtil {
  struct AssetAbRef {
    DESCRIBED(AssetAbRef)
  };
  DESCRIBED(LuaAssetbundUtil)
};

struct LuaBuildConf {
  DESCRIBED(LuaBuildConf)
};

}  // namespace SkrelFramework
