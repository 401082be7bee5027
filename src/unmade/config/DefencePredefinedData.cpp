/*
 * Lists the fields of defence data and of its upgrade rows, each on top of its building base.
 */
#include "unmade/config/DefencePredefinedData.h"

DESCRIBE(DefenceUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(attackValue); }

DESCRIBE(DefencePredefinedData, BuildingBasePredefinedData) {
  FIELDS(favoriteTarget, avoidObjects, additionalEffect, targets, damageType, attackRange,
         forbidRange, areaAttackRange, attackInterval, shakeCamera, antiArmor, upgradeData);
}
