/*
 * Describes the fields of GatewayData to the reflection system under their own names.
 */
#include "scripting/GatewayData.h"

namespace SkrelFramework {

DESCRIBE(GatewayData) {
  FIELDS(LuaEnable, LuaUpdateMode, LuaByteMode, LuaBundleMode, LuaIosByteMode, LuaWebUrl,
         HasLuaInAppStore, InReview, UsePatcho, excludeAbs, code);
}

}  // namespace SkrelFramework
