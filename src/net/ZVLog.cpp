#include "net/ZVLog.h"

namespace ZVChat {

DESCRIBE(ZVLog) {}

}  // namespace ZVChat
