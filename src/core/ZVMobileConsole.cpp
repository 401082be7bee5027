#include "core/ZVMobileConsole.h"

namespace ZVTools {

DESCRIBE(LogData) {}

DESCRIBE(ZVMobileConsole, Component) {}

}  // namespace ZVTools
