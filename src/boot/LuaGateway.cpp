#include "boot/LuaGateway.h"

namespace SkrelFramework {

DESCRIBE(LuaGateway, Component) {}

}  // namespace SkrelFramework
