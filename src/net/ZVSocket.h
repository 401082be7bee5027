#pragma once

#include "net/ASocket.h"

namespace ZVChat {

struct SocketError {
  DESCRIBED(SocketError)
};

struct StateObject {
  DESCRIBED(StateObject)
};

struct ZVSocket : ASocket {
  DESCRIBED(ZVSocket)
};

}  // namespace ZVChat
