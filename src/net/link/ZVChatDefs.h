// The running settings of the TCP link. The game writes them by name through ZVChatProxy.
#pragma once

#include "core/patterns/Singleton.h"

namespace ZVChat {

struct ZVChatDefs : Gof::Singleton<ZVChatDefs> {
  std::string REQUEST_SERVER;
  int REQUEST_PORT = 8888;
  std::string GAME_SERVER;  // read before each connection
  int GAME_PORT = 8888;
  bool usedPackSize = true;  // elements of arrays carry their size
  DESCRIBED(ZVChatDefs)
};

}  // namespace ZVChat
