// The built-in form of what Conf::UnrealConfManager reads from a table, which is what counts.
#pragma once

#include "engine/store/DataAsset.h"

struct UnrealAssets : DataAsset {
  struct HeroPropPlus {
    int townLevel = 0;
    int armorPlus = 0, hpPlus = 0, attackPlus = 0;
    float hpVar = 0;
    DESCRIBED(HeroPropPlus)
  };

  static constexpr const char* RES_NAME = "UnrealAssets";

  Array<HeroPropPlus> HeroPropPlusArr;

  static Ref<UnrealAssets> Instance();
  const HeroPropPlus* GetHeroPropPlus(int townLevel) const;  // or else the first one
  DESCRIBED(UnrealAssets)
};
