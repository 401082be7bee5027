#pragma once

#include "engine/store/DataAsset.h"

struct ArmoyTalentAssets : DataAsset {
  DESCRIBED(ArmoyTalentAssets)
};

struct GeninusFactor {
  DESCRIBED(GeninusFactor)
};

struct GeninusFactorUpgrade {
  DESCRIBED(GeninusFactorUpgrade)
};

struct HouseSpaceFactor {
  DESCRIBED(HouseSpaceFactor)
};
