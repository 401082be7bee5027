/*
 * Lists the eagle's fields, with reload costs and attack values in the upgrade rows and everything
 * else in the building entry.
 */
#include "unmade/config/GuaridianEaglePredefinedData.h"

DESCRIBE(GuaridianEagleUpgradePredefinedData, BuildingUpgradePredefinedData) {
  FIELDS(reloadType, reloadCost, attackValue);
}

DESCRIBE(GuaridianEaglePredefinedData, BuildingBasePredefinedData) {
  FIELDS(favoriteTarget, avoidObjects, additionalEffect, damageType, forbidRange, areaAttackRange,
         attackInterval, shakeCamera, antiArmor, activeTimes, attackRangeGroundAir,
         attackRangeGround, upgradeData);
}
