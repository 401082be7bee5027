#pragma once

namespace QuvLua {

struct WonderFactory {
  DESCRIBED(WonderFactory)
};

}  // namespace QuvLua
