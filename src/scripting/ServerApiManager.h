#pragma once

namespace QuvLua {

struct ServerApiManager {
  DESCRIBED(ServerApiManager)
};

}  // namespace QuvLua
