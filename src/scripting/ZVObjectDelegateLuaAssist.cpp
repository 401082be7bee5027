#include "scripting/ZVObjectDelegateLuaAssist.h"

namespace SkrelFramework {

DESCRIBE_ENUM(cDelegateSk) { MEMBERS(); }

DESCRIBE(ZVDelegateDataRef) {}

DESCRIBE(ZVObjectDelegateLuaAssist) {}

}  // namespace SkrelFramework

namespace QuvLua {

DESCRIBE(UiCustomDelegateLuaAssist, UiLuaAssist) {}

}  // namespace QuvLua
