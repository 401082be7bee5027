// A gift of the scripts, standing on the base. Removing it runs like an upgrade.
#pragma once

#include "base/buildings/LuaGiftFactory.h"
#include "base/nature/RemovableBuilding.h"

namespace QuvLua {

class LuaGiftBuilding : public RemovableBuilding {
 public:
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& /*data*/) override {}  // InitGift does it
  void InitWithPredefinedData() override;
  void StateIdle() override;
  void StateUpgrade() override;
  void Upgrade() override;
  void CompleteUpgrade() override;
  QELBuilding::OperateList OperateCodes() override;

  void InitGift(const std::shared_ptr<LuaGiftFactory_GiftData>& data);
  void ForceDestroy();
  const std::shared_ptr<LuaGiftFactory_GiftData>& GiftData() const { return mGiftData; }

 private:
  std::shared_ptr<LuaGiftFactory_GiftData> mGiftData;  // the building's record
  DESCRIBED(LuaGiftBuilding)
};

}  // namespace QuvLua
