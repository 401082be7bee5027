/*
 * Declares a single building class derived from QELBuilding.
 */
#pragma once

#include "game/QELBuilding.h"

namespace QuvLua {

class LuaGiftBuilding : public QELBuilding {
 public:
  DESCRIBED(LuaGiftBuilding)
};

}  // namespace QuvLua
