#include "scripting/ServerApiManager.h"

namespace QuvLua {

DESCRIBE(ServerApiManager) {}

}  // namespace QuvLua
