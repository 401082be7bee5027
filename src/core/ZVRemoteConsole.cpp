#include "core/ZVRemoteConsole.h"

namespace ZVTools {

DESCRIBE(ZVRemoteConsole, Component) {}

}  // namespace ZVTools
