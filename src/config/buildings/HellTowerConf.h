// Towers that must be reloaded after so many activations. What they share with other defences means
// the same as in DefenceConf.
#pragma once

#include "config/buildings/DefenceConf.h"

namespace Conf {

// Each level has its own reload price and damage for both modes. In single mode, a target held for
// 3 seconds is at the step of singleAttackValue_2, and at 5 seconds it reaches
// singleAttackValue_5.
struct HellTowerUpgradeConf : DefenceUpgradeConf {
  int reloadCost = 0;
  // Against a single target the damage grows in steps, from second 0, 2 and 5 on.
  int singleAttackValue_0 = 0, singleAttackValue_2 = 0, singleAttackValue_5 = 0;
  int multiAttackValue = 0;
  Resource reloadType = RESOURCE_Food;
  DESCRIBED(HellTowerUpgradeConf)
};

// This is not a DefenceConf, so code that takes one cannot take this tower, although many field
// names agree. Its upgrade rows, however, are DefenceUpgradeConf rows.
struct HellTowerConf : BuildingConf {
  FavoriteTarget favoriteTarget = FTT_Any;
  std::string avoidObjects;
  int additionalEffect = 0;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float attackRange = 0, forbidRange = 0, areaAttackRange = 0;
  int shakeCamera = 0;
  int antiArmor = 0;
  int activeTimes = 0;     // until it must be reloaded
  int multiAttackNum = 0;  // targets at once in that mode
  float heroDamageRate = 0, ironArmyDamageRate = 0;
  // One interval for each mode, where DefenceConf has a single attackInterval.
  float attackIntervalSingleMode = 0, attackIntervalMultMode = 0;
  // These start at 1, not 0, so a tower consumes something even if nothing sets them.
  int consumeSpeedSingle = 1, consumeSpeedMulti = 1;
  LevelsFrom0<HellTowerUpgradeConf> upgradeData;

  // The lambda reads avoidObjects when it runs, so that text must be filled before the first call.
  // The result is a reference tied to this object and must not outlive it.
  const std::vector<QELObjectID>& CnfAvoidObjects() const {
    return mAvoidObjects.get([this] { return SplitIds(avoidObjects); });
  }

 private:
  Parsed<std::vector<QELObjectID>> mAvoidObjects;
  DESCRIBED(HellTowerConf)
};

// Adds only the reload price; the damage of a level is the inherited attackValue.
struct GuaridianEagleUpgradeConf : DefenceUpgradeConf {
  Resource reloadType = RESOURCE_Food;
  int reloadCost = 0;
  DESCRIBED(GuaridianEagleUpgradeConf)
};

struct GuaridianEagleConf : BuildingConf {
  FavoriteTarget favoriteTarget = FTT_Any;
  std::string avoidObjects;
  int additionalEffect = 0;
  DamageType damageType = DAMAGE_Single;
  float forbidRange = 0, areaAttackRange = 0;
  float attackInterval = 0;
  int shakeCamera = 0;
  int antiArmor = 0;
  int activeTimes = 0;
  // Two ranges take the place of DefenceConf's attackRange, so code that reads a range must choose
  // one of them.
  float attackRangeGroundAir = 0, attackRangeGround = 0;
  LevelsFrom0<GuaridianEagleUpgradeConf> upgradeData;

  // Parses on request, so avoidObjects must be filled first, as in HellTowerConf.
  const std::vector<QELObjectID>& CnfAvoidObjects() const {
    return mAvoidObjects.get([this] { return SplitIds(avoidObjects); });
  }

 private:
  Parsed<std::vector<QELObjectID>> mAvoidObjects;
  DESCRIBED(GuaridianEagleConf)
};

// Besides the reload price, each level sets how strongly movement and attacks are slowed; with
// both at 0 a level slows nothing.
struct SlimeTowerUpgradeConf : DefenceUpgradeConf {
  Resource reloadType = RESOURCE_Food;
  int reloadCost = 0;
  int reduceSpeed = 0, reduceAttackSpeed = 0;  // how it slows its targets
  DESCRIBED(SlimeTowerUpgradeConf)
};

struct SlimeTowerConf : BuildingConf {
  FavoriteTarget favoriteTarget = FTT_Any;
  std::string avoidObjects;
  int additionalEffect = 0;
  // The default here is air, whereas HellTowerConf and DefenceConf start with ground.
  Targets targets = TARGETS_Air;
  DamageType damageType = DAMAGE_Single;
  float forbidRange = 0, attackRange = 0, areaAttackRange = 0;
  float attackInterval = 0;
  int shakeCamera = 0;
  int antiArmor = 0;
  int activeTimes = 0;
  float attackRangeGroundAir = 0;
  int multiAttackNum = 0;
  // There is one consume speed, as this tower has no separate fields for a multi mode.
  int consumeSpeedSingle = 1;
  float senseGroundRange = 0, senseAirRange = 0;
  LevelsFrom0<SlimeTowerUpgradeConf> upgradeData;

  const std::vector<QELObjectID>& CnfAvoidObjects() const {
    return mAvoidObjects.get([this] { return SplitIds(avoidObjects); });
  }

 private:
  // Derived from avoidObjects and filled through CnfAvoidObjects, so it is not among the described
  // fields.
  Parsed<std::vector<QELObjectID>> mAvoidObjects;
  DESCRIBED(SlimeTowerConf)
};

}  // namespace Conf
