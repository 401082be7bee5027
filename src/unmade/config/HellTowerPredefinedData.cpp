/*
 * Lists the fields of a tower with two ways of attacking, single and multi. Attack values and
 * reload costs sit in the upgrade rows, while intervals, consumption speeds and damage rates are
 * shared by all rows.
 */
#include "unmade/config/HellTowerPredefinedData.h"

DESCRIBE(HellTowerUpgradePredefinedData, BuildingUpgradePredefinedData) {
  FIELDS(reloadCost, singleAttackValue_0, singleAttackValue_2, singleAttackValue_5,
         multiAttackValue, reloadType);
}

DESCRIBE(HellTowerPredefinedData, BuildingBasePredefinedData) {
  FIELDS(favoriteTarget, avoidObjects, additionalEffect, targets, damageType, attackRange,
         forbidRange, areaAttackRange, shakeCamera, antiArmor, activeTimes, multiAttackNum,
         heroDamageRate, ironArmyDamageRate, attackIntervalSingleMode, attackIntervalMultMode,
         consumeSpeedSingle, consumeSpeedMulti, upgradeData);
}
