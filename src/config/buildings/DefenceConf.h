// Buildings that shoot.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "config/buildings/BuildingConf.h"

namespace Conf {

struct DefenceUpgradeConf : BuildingUpgradeConf {
  int attackValue = 0;
  DESCRIBED(DefenceUpgradeConf)
};

struct DefenceConf : BuildingConf {
  FavoriteTarget favoriteTarget = FTT_Any;
  int additionalEffect = 0;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float attackRange = 0;
  float forbidRange = 0;      // nearer than this it cannot shoot
  float areaAttackRange = 0;  // radius of damage
  float attackInterval = 0;   // in seconds
  int shakeCamera = 0;
  int antiArmor = 0;
  std::string avoidObjects;  // ids that it never aims at
  LevelsFrom0<DefenceUpgradeConf> upgradeData;

  const std::vector<QELObjectID>& CnfAvoidObjects() const {
    return mAvoidObjects.get([this] { return SplitIds(avoidObjects); });
  }

 private:
  Parsed<std::vector<QELObjectID>> mAvoidObjects;
  DESCRIBED(DefenceConf)
};

}  // namespace Conf
