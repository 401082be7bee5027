#include "scripting/ZVCustomLuaEvent.h"

namespace QuvLua {

DESCRIBE_ENUM(cLuaEventSk) { MEMBERS(); }

DESCRIBE(ZVCustomLuaEvent, ZVSnsEvent) {}

}  // namespace QuvLua
