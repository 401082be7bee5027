// Built-in values of the guardian eagle. The game goes by the building table instead.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"
#include "unmade/config/BuildingPredefinedData.h"

// The price of a reload is a pair: reloadCost means nothing without the resource in reloadType,
// and both can change from row to row.
struct GuaridianEagleUpgradePredefinedData : BuildingUpgradePredefinedData {
  Resource reloadType = RESOURCE_Gold;
  int reloadCost = 0;
  int attackValue = 0;
  DESCRIBED(GuaridianEagleUpgradePredefinedData)
};

struct GuaridianEaglePredefinedData : BuildingBasePredefinedData {
  FavoriteTarget favoriteTarget = FTT_Any;
  std::vector<QELObjectID> avoidObjects;
  int additionalEffect = 0;
  DamageType damageType = DAMAGE_Single;
  float forbidRange = 0, areaAttackRange = 0;
  float attackInterval = 0;
  bool shakeCamera = false;
  int antiArmor = 0;
  int activeTimes = 0;
  // Two ranges stand where DefencePredefinedData has a single attackRange, and there is no targets
  // field here, so code written for ordinary defences can't be pointed at this class unchanged.
  float attackRangeGroundAir = 0, attackRangeGround = 0;
  Array<GuaridianEagleUpgradePredefinedData> upgradeData;
  DESCRIBED(GuaridianEaglePredefinedData)
};
