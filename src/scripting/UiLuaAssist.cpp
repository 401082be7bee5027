#include "scripting/UiLuaAssist.h"

namespace QuvLua {

DESCRIBE_ENUM(cCustomBtnSk) { MEMBERS(); }

DESCRIBE_ENUM(cUiCellSk) { MEMBERS(); }

DESCRIBE_ENUM(cUiItemSk) { MEMBERS(); }

DESCRIBE(UiLuaAssist, Component) {}

DESCRIBE(CheckBoxLuaAssist, UiLuaAssist) {}

DESCRIBE(UIPageNavigatorLuaAssist, UiLuaAssist) {}

DESCRIBE(UiCellLuaAssist, UiLuaAssist) {}

DESCRIBE(UiCustomButtonLuaAssist, UiLuaAssist) {}

DESCRIBE(UiItemRefLuaAssist, UiLuaAssist) {}

}  // namespace QuvLua
