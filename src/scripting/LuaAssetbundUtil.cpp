#include "scripting/LuaAssetbundUtil.h"

namespace SkrelFramework {

DESCRIBE(LuaAssetbundUtil) {}

DESCRIBE(LuaAssetbundUtil::AssetAbRef) {}

DESCRIBE(LuaBuildConf) {}

}  // namespace SkrelFramework
