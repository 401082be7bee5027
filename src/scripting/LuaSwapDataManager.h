#pragma once

namespace QuvData {

struct LuaSwapDataManager {
  DESCRIBED(LuaSwapDataManager)
};

}  // namespace QuvData
