/*
 * Describes the table fields of shooting buildings; mAvoidObjects is not listed, as it is derived
 * from avoidObjects.
 */
#include "config/buildings/DefenceConf.h"

namespace Conf {

DESCRIBE(DefenceUpgradeConf, BuildingUpgradeConf) { FIELDS(attackValue); }

DESCRIBE(DefenceConf, BuildingConf) {
  FIELDS(favoriteTarget, additionalEffect, targets, damageType, attackRange, forbidRange,
         areaAttackRange, attackInterval, shakeCamera, antiArmor, avoidObjects, upgradeData);
}

}  // namespace Conf
