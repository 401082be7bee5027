#include "base/LuaGiftFactory.h"

namespace QuvLua {

DESCRIBE(LuaGiftFactory) {}

DESCRIBE(LuaGiftFactory::GiftData, BuildingData) {}

}  // namespace QuvLua
