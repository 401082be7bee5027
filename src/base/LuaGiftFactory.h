/*
 * Declares the gift factory with its nested data record.
 */
#pragma once

#include "game/BuildingData.h"

namespace QuvLua {

struct LuaGiftFactory {
  struct GiftData : BuildingData {
    DESCRIBED(GiftData)
  };
  DESCRIBED(LuaGiftFactory)
};

}  // namespace QuvLua
