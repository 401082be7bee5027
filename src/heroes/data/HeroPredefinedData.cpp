/*
 * Registers the field names of the hero tables with the reflection macros: the base record, its
 * upgrades, the level restriction and the asset that gathers them. HeroPredefinedData is described
 * on top of DataAsset, while the other three stand alone without a base.
 */
#include "heroes/data/HeroPredefinedData.h"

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

const HeroBasePredefinedData* HeroPredefinedData::GetData(int /*objectID*/) const { NOT_BUILT(); }

int HeroPredefinedData::GetMaxLevel(int /*objectID*/) const { NOT_BUILT(); }

int HeroPredefinedData::GetMaxHeroLevel(int /*objectID*/, int /*townLevel*/) const { NOT_BUILT(); }
