#include "net/ZVSocket.h"

namespace ZVChat {

DESCRIBE(SocketError) {}

DESCRIBE(StateObject) {}

DESCRIBE(ZVSocket, ASocket) {}

}  // namespace ZVChat
