#include "heroes/data/UnrealAssets.h"

DESCRIBE(UnrealAssets, DataAsset) { FIELDS(HeroPropPlusArr); }

Ref<UnrealAssets> UnrealAssets::Instance() { NOT_BUILT(); }

const UnrealAssets::HeroPropPlus* UnrealAssets::GetHeroPropPlus(int /*townLevel*/) const {
  NOT_BUILT();
}

DESCRIBE(UnrealAssets::HeroPropPlus) { FIELDS(townLevel, armorPlus, hpPlus, attackPlus, hpVar); }
