/*
 * Declares two types without own fields, one a DataAsset.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct RecAchievementBasePreData {
  DESCRIBED(RecAchievementBasePreData)
};

struct RecAchievementPreData : DataAsset {
  DESCRIBED(RecAchievementPreData)
};
