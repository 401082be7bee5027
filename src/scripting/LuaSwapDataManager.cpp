#include "scripting/LuaSwapDataManager.h"

namespace QuvData {

DESCRIBE(LuaSwapDataManager) {}

}  // namespace QuvData
