#pragma once

namespace QuvData {

struct LuaObserverProxy {
  DESCRIBED(LuaObserverProxy)
};

struct LuaObserverRef {
  DESCRIBED(LuaObserverRef)
};

}  // namespace QuvData
