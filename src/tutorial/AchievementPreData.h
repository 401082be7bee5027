/*
 * Declares plain types for predefined achievements, one of them an asset, with their descriptions.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct AchievementBasePreData {
  DESCRIBED(AchievementBasePreData)
};

struct AchievementDatabase {
  DESCRIBED(AchievementDatabase)
};

struct AchievementPreData : DataAsset {
  DESCRIBED(AchievementPreData)
};
