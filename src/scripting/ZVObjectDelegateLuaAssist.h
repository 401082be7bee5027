#pragma once

#include "scripting/UiLuaAssist.h"

namespace SkrelFramework {

enum class cDelegateSk : int {};

}  // namespace SkrelFramework

namespace QuvLua {

class UiCustomDelegateLuaAssist : public UiLuaAssist {
 public:
  DESCRIBED(UiCustomDelegateLuaAssist)
};

}  // namespace QuvLua

namespace SkrelFramework {

struct ZVDelegateDataRef {
  DESCRIBED(ZVDelegateDataRef)
};

struct ZVObjectDelegateLuaAssist {
  DESCRIBED(ZVObjectDelegateLuaAssist)
};

}  // namespace SkrelFramework
