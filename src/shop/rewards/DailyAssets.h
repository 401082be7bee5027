#pragma once

#include "engine/store/DataAsset.h"

struct AchieveConfig {
  DESCRIBED(AchieveConfig)
};

struct DailyAssets : DataAsset {
  DESCRIBED(DailyAssets)
};

struct DailyConfig {
  DESCRIBED(DailyConfig)
};
