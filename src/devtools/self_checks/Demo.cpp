#include "devtools/self_checks/Demo.h"

namespace QuvLua {

DESCRIBE(DebugConfAssets, DataAsset) {}

DESCRIBE(Demo, Component) {}

}  // namespace QuvLua
