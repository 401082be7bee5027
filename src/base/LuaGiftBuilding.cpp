/*
 * Describes a gift building that lists its GiftData property and its ForceDestroy function by
 * name.
 */
#include "base/LuaGiftBuilding.h"

namespace QuvLua {

DESCRIBE(LuaGiftBuilding, QELBuilding) {
  PROPERTIES(GiftData);
  FUNCTIONS(ForceDestroy);
}

void LuaGiftBuilding::InitWithPredefinedData() { NOT_BUILT(); }

void LuaGiftBuilding::StateIdle() { NOT_BUILT(); }

void LuaGiftBuilding::StateUpgrade() { NOT_BUILT(); }

void LuaGiftBuilding::Upgrade() { NOT_BUILT(); }

void LuaGiftBuilding::CompleteUpgrade() { NOT_BUILT(); }

void LuaGiftBuilding::CancelUpgrade() { NOT_BUILT(); }

QELBuilding::OperateList LuaGiftBuilding::OperateCodes() { NOT_BUILT(); }

// Receives its record as a shared pointer, so the caller and this building can hold the same gift
// data. InitWithPredefinedData takes no argument.
void LuaGiftBuilding::InitGift(const std::shared_ptr<LuaGiftFactory_GiftData>& /*data*/) {
  NOT_BUILT();
}

void LuaGiftBuilding::ForceDestroy() { NOT_BUILT(); }

}  // namespace QuvLua
