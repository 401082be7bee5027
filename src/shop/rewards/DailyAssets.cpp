#include "shop/rewards/DailyAssets.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(DailyConfig) {
  FIELDS(day, gold, oil, items, gem);
  MARK(gem, IgnoreDefaultAttribute{});
}

DESCRIBE(AchieveConfig) { FIELDS(achieve, resCfgs, itemCfgs); }

DESCRIBE(DailyAssets, DataAsset) { FIELDS(dailyCfgs, achieveCfgs); }

Ref<DailyAssets> DailyAssets::Instance() { NOT_BUILT(); }

std::shared_ptr<AchieveConfig> DailyAssets::GetAchieveConfigByAchieve(int /*a*/) const {
  NOT_BUILT();
}

int DailyAssets::GetNextAchieveVal(int /*a*/) const { NOT_BUILT(); }

int DailyAssets::CanGetAchieve(int /*a*/) const { NOT_BUILT(); }
