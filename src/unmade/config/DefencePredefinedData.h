// Built-in values of defences. The game goes by the building table instead.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "game/objects/QELObjectID.h"
#include "unmade/config/BuildingPredefinedData.h"

struct DefenceUpgradePredefinedData : BuildingUpgradePredefinedData {
  int attackValue = 0;
  DESCRIBED(DefenceUpgradePredefinedData)
};

// The starting values describe a defence with no preferred target that aims at the ground, deals
// single damage and has every range at 0, so a usable one needs its data filled in.
struct DefencePredefinedData : BuildingBasePredefinedData {
  FavoriteTarget favoriteTarget = FTT_Any;
  std::vector<QELObjectID> avoidObjects;
  int additionalEffect = 0;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float attackRange = 0, forbidRange = 0, areaAttackRange = 0;
  float attackInterval = 0;
  bool shakeCamera = false;
  int antiArmor = 0;
  // Rows are of the derived class, so each holds the inherited upgrade values together with
  // attackValue.
  Array<DefenceUpgradePredefinedData> upgradeData;
  DESCRIBED(DefencePredefinedData)
};
