// The towers in which pets defend the base.
#pragma once

#include "config/buildings/DefenceConf.h"

namespace Conf {

struct PetTowerUpgradeConf : DefenceUpgradeConf {
  // What the next level asks for: so many moshen pets, and a level of one pet.
  int required_moshen_num = 0;
  std::string required_pet_id;
  int required_pet_level = 0;  // counts while no moshen level is asked for
  int required_moshen_level = 0;
  int defense_pet_num = 0;  // how many pets live here
  DESCRIBED(PetTowerUpgradeConf)
};

struct PetTowerConf : BuildingConf {
  FavoriteTarget favoriteTarget = FTT_Any;
  int additionalEffect = 0;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float attackRange = 0, forbidRange = 0, areaAttackRange = 0;
  float attackInterval = 0;
  int shakeCamera = 0;
  int antiArmor = 0;
  std::string avoidObjects;
  LevelsFrom0<PetTowerUpgradeConf> upgradeData;

  const std::vector<QELObjectID>& CnfAvoidObjects() const {
    return mCnfAvoidObjects.get([this] { return SplitIds(avoidObjects); });
  }
  // The row at this place, or else the first or last one; none without rows.
  std::shared_ptr<PetTowerUpgradeConf> GetNextUpConf(int lv) const;
  std::shared_ptr<PetTowerUpgradeConf> GetMaxUpConf() const;

 private:
  Parsed<std::vector<QELObjectID>> mCnfAvoidObjects;
  DESCRIBED(PetTowerConf)
};

}  // namespace Conf
