#include "scripting/LuaObserverProxy.h"

namespace QuvData {

DESCRIBE(LuaObserverProxy) {}

DESCRIBE(LuaObserverRef) {}

}  // namespace QuvData
