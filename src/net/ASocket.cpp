#include "net/ASocket.h"

namespace ZVChat {

DESCRIBE_ENUM(SK_STATUS) { MEMBERS(); }

DESCRIBE(ASocket) {}

DESCRIBE(RefListener) {}

}  // namespace ZVChat
