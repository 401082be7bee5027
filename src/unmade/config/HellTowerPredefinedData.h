// Built-in values of the hell tower. The game goes by the building table instead.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"
#include "unmade/config/BuildingPredefinedData.h"

struct HellTowerUpgradePredefinedData : BuildingUpgradePredefinedData {
  int reloadCost = 0;
  // Single mode has three attack values and multi mode has one, so a reader has to know the mode
  // before picking a field.
  int singleAttackValue_0 = 0, singleAttackValue_2 = 0, singleAttackValue_5 = 0;
  int multiAttackValue = 0;
  Resource reloadType = RESOURCE_Gold;
  DESCRIBED(HellTowerUpgradePredefinedData)
};

struct HellTowerPredefinedData : BuildingBasePredefinedData {
  FavoriteTarget favoriteTarget = FTT_Any;
  std::vector<QELObjectID> avoidObjects;
  int additionalEffect = 0;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float attackRange = 0, forbidRange = 0, areaAttackRange = 0;
  bool shakeCamera = false;
  int antiArmor = 0;
  int activeTimes = 0;
  int multiAttackNum = 0;
  float heroDamageRate = 0, ironArmyDamageRate = 0;
  // Each mode has its own interval and its own consumption speed. There is no common
  // attackInterval as in DefencePredefinedData, so a change to one mode leaves the other as it
  // was.
  float attackIntervalSingleMode = 0, attackIntervalMultMode = 0;
  int consumeSpeedSingle = 0, consumeSpeedMulti = 0;
  Array<HellTowerUpgradePredefinedData> upgradeData;
  DESCRIBED(HellTowerPredefinedData)
};
