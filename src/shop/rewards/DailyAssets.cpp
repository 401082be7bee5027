/*
 * Loads the daily gift table on first use, keeps it for later calls, and answers questions about
 * achievement points by scanning the rows, whose order does not matter for the best and the next
 * one.
 */
#include "shop/rewards/DailyAssets.h"

#include "boot/start/GameDataLoader.h"
#include "core/json/ServerNameAttribute.h"

DESCRIBE(DailyConfig) {
  FIELDS(day, gold, oil, items, gem);
  MARK(gem, IgnoreDefaultAttribute{});
}

DESCRIBE(AchieveConfig) { FIELDS(achieve, resCfgs, itemCfgs); }

DESCRIBE(DailyAssets, DataAsset) { FIELDS(dailyCfgs, achieveCfgs); }

Ref<DailyAssets> DailyAssets::Instance() {
  static Static<Ref<DailyAssets>> asset;
  if (!*asset) *asset = GameDataLoader::Load<DailyAssets>(RES_NAME);
  return *asset;
}

std::shared_ptr<AchieveConfig> DailyAssets::GetAchieveConfigByAchieve(int a) const {
  std::shared_ptr<AchieveConfig> best;
  for (const auto& row : achieveCfgs) {
    if (row->achieve <= a && (!best || row->achieve >= best->achieve)) best = row;
  }
  return best;
}

int DailyAssets::GetNextAchieveVal(int a) const {
  int next = 0;
  for (const auto& row : achieveCfgs) {
    if (row->achieve > a && (next == 0 || row->achieve < next)) next = row->achieve;
  }
  return next;
}

// Takes the first fitting row in table order, not the best: with rows 10, 20 and 30 and a at 25 it
// gives 10, while GetAchieveConfigByAchieve gives the row of 20.
int DailyAssets::CanGetAchieve(int a) const {
  const auto row =
      std::ranges::find_if(achieveCfgs, [a](const auto& one) { return one->achieve <= a; });
  return row == achieveCfgs.end() ? 0 : (*row)->achieve;
}
