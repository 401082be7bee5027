// What the player gets for coming back, day by day, and for achievement points.
#pragma once

#include "engine/store/DataAsset.h"

struct AssetsItem;
struct ResConfig;

struct DailyConfig {
  int day = 0;
  // The cards show oil as food, under GID_FOOD.
  int gold = 0, oil = 0;
  std::vector<std::shared_ptr<AssetsItem>> items;
  int gem = 0;
  DESCRIBED(DailyConfig)
};

// A row is reached once the player's points are at least achieve.
struct AchieveConfig {
  int achieve = 0;  // points
  std::vector<std::shared_ptr<ResConfig>> resCfgs;
  std::vector<std::shared_ptr<AssetsItem>> itemCfgs;
  DESCRIBED(AchieveConfig)
};

struct DailyAssets : DataAsset {
  static constexpr const char* RES_NAME = "DailyAssets";

  // The number of rows is the length of the cycle; after the last day comes day 1 again.
  std::vector<std::shared_ptr<DailyConfig>> dailyCfgs;
  std::vector<std::shared_ptr<AchieveConfig>> achieveCfgs;

  static Ref<DailyAssets> Instance();
  // Null if the points are below the lowest row.
  std::shared_ptr<AchieveConfig> GetAchieveConfigByAchieve(int a) const;
  // 0 if no row lies higher.
  int GetNextAchieveVal(int a) const;
  int CanGetAchieve(int a) const;
  DESCRIBED(DailyAssets)
};
