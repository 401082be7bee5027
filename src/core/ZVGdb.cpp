#include "core/ZVGdb.h"

namespace ZVTools {

DESCRIBE(ZVGdb) {}

}  // namespace ZVTools
