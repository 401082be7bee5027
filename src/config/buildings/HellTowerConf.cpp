/*
 * Describes the table fields of three kinds of reloadable tower and of their upgrade rows. The
 * upgrade rows extend DefenceUpgradeConf, so attackValue is described there and not repeated. The
 * towers themselves extend BuildingConf directly, so each must list its shooting fields here. The
 * parsed avoid lists stay out, because they are derived from avoidObjects.
 */
#include "config/buildings/HellTowerConf.h"

namespace Conf {

DESCRIBE(HellTowerUpgradeConf, DefenceUpgradeConf) {
  FIELDS(reloadCost, singleAttackValue_0, singleAttackValue_2, singleAttackValue_5,
         multiAttackValue, reloadType);
}

// The two modes have separate intervals and consume speeds, so there is no plain attackInterval.
DESCRIBE(HellTowerConf, BuildingConf) {
  FIELDS(favoriteTarget, avoidObjects, additionalEffect, targets, damageType, attackRange,
         forbidRange, areaAttackRange, shakeCamera, antiArmor, activeTimes, multiAttackNum,
         heroDamageRate, ironArmyDamageRate, attackIntervalSingleMode, attackIntervalMultMode,
         consumeSpeedSingle, consumeSpeedMulti, upgradeData);
}

DESCRIBE(GuaridianEagleUpgradeConf, DefenceUpgradeConf) { FIELDS(reloadType, reloadCost); }

// Unlike the other two towers, this one has neither targets nor attackRange; two named ranges
// stand in their place.
DESCRIBE(GuaridianEagleConf, BuildingConf) {
  FIELDS(favoriteTarget, avoidObjects, additionalEffect, damageType, forbidRange, areaAttackRange,
         attackInterval, shakeCamera, antiArmor, activeTimes, attackRangeGroundAir,
         attackRangeGround, upgradeData);
}

DESCRIBE(SlimeTowerUpgradeConf, DefenceUpgradeConf) {
  FIELDS(reloadType, reloadCost, reduceSpeed, reduceAttackSpeed);
}

DESCRIBE(SlimeTowerConf, BuildingConf) {
  FIELDS(favoriteTarget, avoidObjects, additionalEffect, targets, damageType, forbidRange,
         attackRange, areaAttackRange, attackInterval, shakeCamera, antiArmor, activeTimes,
         attackRangeGroundAir, multiAttackNum, consumeSpeedSingle, senseGroundRange, senseAirRange,
         upgradeData);
}

}  // namespace Conf
