#include "net/ZVReflector.h"

namespace ZVChat {

DESCRIBE(ZVReflector) {}

DESCRIBE(ZVTypeDefs) {}

}  // namespace ZVChat
