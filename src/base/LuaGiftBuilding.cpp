#include "base/LuaGiftBuilding.h"

namespace QuvLua {

DESCRIBE(LuaGiftBuilding, QELBuilding) {}

}  // namespace QuvLua
