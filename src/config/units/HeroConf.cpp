/*
 * Registers the columns of a hero and of its level rows, which gather in upgradeData; there is no
 * logic here beyond that.
 */
#include "config/units/HeroConf.h"

namespace Conf {

DESCRIBE(HeroUpgradeConf) { FIELDS(level, hitPoints, attackValue, armorValue, upgradeExp); }

DESCRIBE(HeroConf) {
  FIELDS(id, name, uiYOffset, shrineLevel, movementSpeed, attackRange, attackInterval,
         favoriteTarget, additionalEffect, armyType, targets, damageType, areaAttackRange,
         flightHeight, shakeCamera, recoverPercent, skillID, minDamaged, manual_skill, upgradeData);
}

}  // namespace Conf
