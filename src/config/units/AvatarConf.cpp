/*
 * Registers the columns of a troop and of its levels, and derives two things from them: the list
 * of extra favourite targets and the highest level that can be reached.
 */
#include "config/units/AvatarConf.h"

#include "config/buildings/BuildingConf.h"
#include "config/buildings/TownLimitedConfManager.h"

DESCRIBE_ENUM(QELBarrackType) { MEMBERS(Normal, BlackIron); }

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

// The text is split through mCsmFvtTypes, which belongs to this row, so don't keep the reference
// longer than the row.
const std::vector<QELObjectID>& AvatarConf::CustomFavoriteTypes() const {
  return mCsmFvtTypes.get([this] { return BuildingConf::SplitIds(customFavoriteTypes); });
}

// The limit counts only from 1 up and below the troop's own levels: with 10 levels, a limit of 7
// gives 7, while 0 or 12 gives 10.
int AvatarConf::AvatarMaxLevel() const {
  const int levels = upgradeData.highest();
  const int allowed = TownLimitedConfManager::Instance()->GetBuildingMaxUpgradeLevel(id);
  return allowed >= 1 && allowed < levels ? allowed : levels;
}

}  // namespace Conf
