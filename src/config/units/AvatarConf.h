// What the table says of a troop: one row for the kind, one for each of its levels. Pets derive
// from it.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "config/core/Levels.h"
#include "game/objects/ArmyType.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

enum class QELBarrackType : int { Normal = 0, BlackIron = 1 };

namespace Conf {

// A level, with price and time of the research that leads to the next one.
struct AvatarUpgradeConfig {
  int laboratoryLevel = 0;
  int attackValue = 0;
  int armorValue = 0;
  float movementSpeed = 0;
  int upgradeTimeDay = 0, upgradeTimeHour = 0, upgradeTimeMinute = 0;
  Resource trainingResource = RESOURCE_Food;
  Resource upgradeResource = RESOURCE_Food;
  int hitPoints = 0;
  int upgradeCost = 0;
  int trainingCost = 0;  // of one unit
  DESCRIBED(AvatarUpgradeConfig)
};

struct AvatarConf {
  QELObjectID id{};
  std::string name;  // also that of its icon
  float uiYOffset = 0;
  int housingSpace = 0;
  int trainingTime = 0;          // of one unit, in seconds
  QELBarrackType barrackType{};  // which kind of building trains it
  int barrackLevel = 0;          // that unlocks it
  float attackRange = 0;
  float attackInterval = 0;
  FavoriteTarget favoriteTarget = FTT_Any;
  int additionalEffect = 0;  // factor of the damage to favourite targets
  ArmyType armyType = AT_Ground;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float areaAttackRange = 0;
  float flightHeight = 0;
  int shakeCamera = 0;
  int throughWall = -1;
  // Of pets, in battles between players.
  ArmyType NormalPvpArmyType = AT_Ground;
  int NormalPvpThroughWall = -1;
  std::string customFavoriteTypes;  // further favourite targets, by object id
  int firstUnderDelay = 0;          // of what burrows, in hundredths of a second; 0 is 0.3 s
  float AttackDelayTime = 0;
  LevelsFrom1<AvatarUpgradeConfig> upgradeData;

  virtual ~AvatarConf() = default;
  const std::vector<QELObjectID>& CustomFavoriteTypes() const;
  int AvatarMaxLevel() const;  // as far as the town centre's table allows

 private:
  Parsed<std::vector<QELObjectID>> mCsmFvtTypes;
  DESCRIBED(AvatarConf)
};

}  // namespace Conf
