#include "core/ZVEventManager.h"

namespace ZVTools {

DESCRIBE(IEventMessage) {}

DESCRIBE(ZVEventManager) {}

}  // namespace ZVTools
