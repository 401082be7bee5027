#include "scripting/SnsLuaEvent.h"

namespace QuvLua {

DESCRIBE(ClsCmd) {}

DESCRIBE(SnsLuaEvent, ZVSnsEvent) {}

}  // namespace QuvLua
