/*
 * Declares a second type derived from ASocket, beside ZVSocket.
 */
#pragma once

#include "net/ASocket.h"

namespace ZVChat {

struct ZVSocketAsync : ASocket {
  DESCRIBED(ZVSocketAsync)
};

}  // namespace ZVChat
