#pragma once

namespace QuvLua {

struct LuaBugDefine {
  DESCRIBED(LuaBugDefine)
};

}  // namespace QuvLua
