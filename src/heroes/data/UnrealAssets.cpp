/*
 * Loads the table of bonuses by town level on first use and looks up entries in it.
 */
#include "heroes/data/UnrealAssets.h"

#include "boot/start/GameDataLoader.h"

DESCRIBE(UnrealAssets, DataAsset) { FIELDS(HeroPropPlusArr); }

Ref<UnrealAssets> UnrealAssets::Instance() {
  static Static<Ref<UnrealAssets>> loaded;
  // While the slot is empty, each call tries to load again.
  if (!*loaded) *loaded = GameDataLoader::Load<UnrealAssets>(RES_NAME);
  return *loaded;
}

const UnrealAssets::HeroPropPlus* UnrealAssets::GetHeroPropPlus(int townLevel) const {
  static const HeroPropPlus nothing;
  for (const HeroPropPlus& entry : HeroPropPlusArr) {
    if (entry.townLevel == townLevel) return &entry;
  }
  // With entries for levels 1 and 2, level 7 gets the entry of level 1; an empty table gives
  // zeros, so the result is never null.
  return HeroPropPlusArr.empty() ? &nothing : &HeroPropPlusArr[0];
}

DESCRIBE(UnrealAssets::HeroPropPlus) { FIELDS(townLevel, armorPlus, hpPlus, attackPlus, hpVar); }
