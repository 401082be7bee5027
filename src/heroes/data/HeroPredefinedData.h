/*
 * Declares the described hero records and HeroPredefinedData, the only one of them that is a
 * DataAsset.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct HeroBasePredefinedData {
  DESCRIBED(HeroBasePredefinedData)
};

struct HeroLevelRestriction {
  DESCRIBED(HeroLevelRestriction)
};

struct HeroPredefinedData : DataAsset {
  DESCRIBED(HeroPredefinedData)
};

struct HeroUpgradePredefinedData {
  DESCRIBED(HeroUpgradePredefinedData)
};
