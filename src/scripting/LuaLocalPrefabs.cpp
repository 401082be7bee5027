#include "scripting/LuaLocalPrefabs.h"

namespace QuvLua {

DESCRIBE(LuaGameSound, Component) {}

DESCRIBE(LuaLocalPrefabs, Component) {}

DESCRIBE(QuvAutoStrings, Component) {}

}  // namespace QuvLua
