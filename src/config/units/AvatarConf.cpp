#include "config/units/AvatarConf.h"

namespace Conf {

DESCRIBE(AvatarUpgradeConfig) {
  FIELDS(laboratoryLevel, attackValue, armorValue, movementSpeed, upgradeTimeDay, upgradeTimeHour,
         upgradeTimeMinute, trainingResource, upgradeResource, hitPoints, upgradeCost,
         trainingCost);
}

DESCRIBE(AvatarConf) {
  FIELDS(id, name, uiYOffset, housingSpace, trainingTime, barrackType, barrackLevel, attackRange,
         attackInterval, favoriteTarget, additionalEffect, armyType, targets, damageType,
         areaAttackRange, flightHeight, shakeCamera, throughWall, NormalPvpArmyType,
         NormalPvpThroughWall, customFavoriteTypes, firstUnderDelay, AttackDelayTime, upgradeData);
}

const std::vector<QELObjectID>& AvatarConf::CustomFavoriteTypes() const { NOT_BUILT(); }

int AvatarConf::AvatarMaxLevel() const { NOT_BUILT(); }

}  // namespace Conf
