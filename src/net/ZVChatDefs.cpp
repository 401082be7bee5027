#include "net/ZVChatDefs.h"

namespace ZVChat {

DESCRIBE(ZVChatDefs) {}

}  // namespace ZVChat
