#include "scripting/UIStatusManager.h"

namespace QuvLua {

DESCRIBE(UIStatusManager, Component) {}

DESCRIBE(UIStatusManager::UIGroup) {}

}  // namespace QuvLua
