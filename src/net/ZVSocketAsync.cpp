#include "net/ZVSocketAsync.h"

namespace ZVChat {

DESCRIBE(ZVSocketAsync, ASocket) {}

}  // namespace ZVChat
