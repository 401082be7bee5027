#include "core/ZVEvent.h"

namespace ZVFramework {

DESCRIBE(ZVEvent) {}

}  // namespace ZVFramework
