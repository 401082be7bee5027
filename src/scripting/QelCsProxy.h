#pragma once

#include "net/ZVSnsProxy.h"

namespace QuvLua {

struct CsLuaAdapterData {
  DESCRIBED(CsLuaAdapterData)
};

struct QelCsProxy : ZVSnsProxy_ISnsDestroy {
  enum class ModeSK : int {};
  DESCRIBED(QelCsProxy)
};

}  // namespace QuvLua
