/*
 * Lists the fields of hero data and answers lookups on it. The maximum level of a hero goes
 * through GetData and counts its upgrade rows, while the limit set by the town comes from the
 * restrictions alone.
 */
#include "unmade/config/HeroPredefinedData.h"

DESCRIBE(HeroUpgradePredefinedData) { FIELDS(hitPoints, attackValue, armorValue); }

DESCRIBE(HeroBasePredefinedData) {
  FIELDS(id, name, uiYOffset, shrineLevel, movementSpeed, attackRange, attackInterval,
         favoriteTarget, additionalEffect, armyType, targets, damageType, areaAttackRange,
         flightHeight, shakeCamera, recoverPercent, skillID, minDamaged, upgradeData);
}

DESCRIBE(HeroLevelRestriction) { FIELDS(cityLevel, heroLevel); }

DESCRIBE(HeroPredefinedData, DataAsset) {
  FIELDS(slotUnlockReqs, restrictions, centurion, anthony, athena, mercenary);
}

const HeroBasePredefinedData* HeroPredefinedData::GetData(int objectID) const {
  // The list holds addresses, so the result points into this object and lives no longer than it
  // does. If two heroes share an id, the earlier one is returned.
  for (const HeroBasePredefinedData* const hero : {&centurion, &anthony, &athena, &mercenary}) {
    if (hero->id == objectID) return hero;
  }
  return nullptr;
}

int HeroPredefinedData::GetMaxLevel(int objectID) const {
  const HeroBasePredefinedData* const hero = GetData(objectID);
  return hero ? static_cast<int>(hero->upgradeData.size()) : 0;
}

int HeroPredefinedData::GetMaxHeroLevel(int /*objectID*/, int townLevel) const {
  // Only an exact town level counts: with rows for 7 and 9, level 8 gives 0. The answer is the
  // same for every hero.
  const auto row = std::ranges::find(restrictions, townLevel, &HeroLevelRestriction::cityLevel);
  return row == restrictions.end() ? 0 : row->heroLevel;
}
