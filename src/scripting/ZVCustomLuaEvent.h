#pragma once

#include "net/ZVSnsEvent.h"

namespace QuvLua {

enum class cLuaEventSk : int {};

struct ZVCustomLuaEvent : ZVSnsEvent {
  DESCRIBED(ZVCustomLuaEvent)
};

}  // namespace QuvLua
