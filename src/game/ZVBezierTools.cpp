#include "game/ZVBezierTools.h"

namespace ZVTools {

DESCRIBE(ZVBezierTools) {}

}  // namespace ZVTools
