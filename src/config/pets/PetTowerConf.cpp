/*
 * Describes the towers and their levels, and looks up level rows in upgradeData.
 */
#include "config/pets/PetTowerConf.h"

namespace Conf {

DESCRIBE(PetTowerUpgradeConf, DefenceUpgradeConf) {
  FIELDS(required_moshen_num, required_pet_id, required_pet_level, required_moshen_level,
         defense_pet_num);
}

DESCRIBE(PetTowerConf, BuildingConf) {
  FIELDS(favoriteTarget, additionalEffect, targets, damageType, attackRange, forbidRange,
         areaAttackRange, attackInterval, shakeCamera, antiArmor, avoidObjects, upgradeData);
}

std::shared_ptr<PetTowerUpgradeConf> PetTowerConf::GetNextUpConf(int lv) const {
  return upgradeData.find(lv);
}

std::shared_ptr<PetTowerUpgradeConf> PetTowerConf::GetMaxUpConf() const {
  // The last row counts as the highest level, so the rows must be in ascending order. back() needs
  // at least one row, hence the test before it.
  return upgradeData.empty() ? nullptr : upgradeData.back();
}

}  // namespace Conf
