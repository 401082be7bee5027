#include "core/CSysTools.h"

namespace ZVTools {

DESCRIBE(CSysTools) {}

}  // namespace ZVTools
