#pragma once

#include "net/ZVSnsEvent.h"

namespace QuvLua {

struct ClsCmd {
  DESCRIBED(ClsCmd)
};

struct SnsLuaEvent : ZVSnsEvent {
  DESCRIBED(SnsLuaEvent)
};

}  // namespace QuvLua
