/*
 * Declares a data asset type and, beside it, the plain type AllowMod.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct AllowMod {
  DESCRIBED(AllowMod)
};

struct StatisticsLogConfig : DataAsset {
  DESCRIBED(StatisticsLogConfig)
};
