#include "scripting/LuaBugDefine.h"

namespace QuvLua {

DESCRIBE(LuaBugDefine) {}

}  // namespace QuvLua
