/*
 * Declares LuaGateway, a Component inside the SkrelFramework namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace SkrelFramework {

class LuaGateway : public Component {
 public:
  DESCRIBED(LuaGateway)
};

}  // namespace SkrelFramework
