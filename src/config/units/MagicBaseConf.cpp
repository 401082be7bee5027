#include "config/units/MagicBaseConf.h"

namespace Conf {

DESCRIBE(MagicBaseConf) {
  FIELDS(id, enable, name, m_TrainingTime, maxBuild, alchemyLevel, effectRange, effectInterval,
         effectTimes);
}

DESCRIBE(MagicUpgradeConf) {
  FIELDS(laboratoryLevel, upgradeTimeDay, upgradeTimeHour, upgradeTimeMinute, trainingResource,
         upgradeResource, trainingCost, upgradeCost);
}

DESCRIBE(OffPosition) { FIELDS(offX, offY); }

DESCRIBE(LightingPos) { FIELDS(offPositions); }

DESCRIBE(MagLightingUpgradeConf, MagicUpgradeConf) { FIELDS(perDamage); }

DESCRIBE(MagLightingConf, MagicBaseConf) { FIELDS(effectRandomRange, LightingPos, upgradeData); }

const std::vector<Conf::LightingPos>& MagLightingConf::LightingPoses() const { NOT_BUILT(); }

DESCRIBE(MagHealUpgradeConf, MagicUpgradeConf) { FIELDS(perHeal); }

DESCRIBE(MagHealConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagRageUpgradeConf, MagicUpgradeConf) { FIELDS(attackScale, speedPlus); }

DESCRIBE(MagRageConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagJumpUpgradeConf, MagicUpgradeConf) { FIELDS(lastSeconds); }

DESCRIBE(MagJumpConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagFrozeUpgradeConf, MagicUpgradeConf) { FIELDS(lastSeconds, speedPlus); }

DESCRIBE(MagFrozeConf, MagicBaseConf) { FIELDS(upgradeData); }

DESCRIBE(MagEarthquakeUpgradeConf, MagicUpgradeConf) {
  FIELDS(innerDamage, outerDamage, innerWallDamage, outerWallDamage);
}

DESCRIBE(MagEarthquakeConf, MagicBaseConf) {
  FIELDS(damageReduce, immunityBuilding, innerCycle, outerCycle, upgradeData);
}

const std::vector<QELObjectID>& MagEarthquakeConf::immunityID() const { NOT_BUILT(); }

float MagEarthquakeConf::DamageReduceByTime(int /*times*/) const { NOT_BUILT(); }

}  // namespace Conf
