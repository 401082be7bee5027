#include "core/ZVLogger.h"

namespace ZVTools {

DESCRIBE(ZVLogger, Component) {}

}  // namespace ZVTools
