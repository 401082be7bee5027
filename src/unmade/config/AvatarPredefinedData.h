// Built-in values of the troops. The game itself reads the configuration tables.
#pragma once

#include "battle/units/FavoriteTarget.h"
#include "config/units/AvatarConf.h"
#include "engine/store/DataAsset.h"
#include "game/objects/ArmyType.h"
#include "game/player/Resource.h"

// The values of a troop that change with its level. The record does not store its own level; that
// is its index in upgradeData.
struct AvatarUpgradePredefinedData {
  int laboratoryLevel = 0;
  int m_AttackValue = 0, m_ArmorValue = 0;
  float movementSpeed = 0;
  int m_UpgradeTimeDay = 0, m_UpgradeTimeHour = 0, m_UpgradeTimeMinute = 0;
  Resource trainingResource = RESOURCE_Food, upgradeResource = RESOURCE_Food;
  int hitPoints = 0, upgradeCost = 0, trainingCost = 0;

  int attackValue() const { return m_AttackValue; }
  int armorValue() const { return m_ArmorValue; }
  int upgradeTimeDay() const { return m_UpgradeTimeDay; }
  int upgradeTimeHour() const { return m_UpgradeTimeHour; }
  int upgradeTimeMinute() const { return m_UpgradeTimeMinute; }
  DESCRIBED(AvatarUpgradePredefinedData)
};

// The values of a troop that are the same at each level, together with the list of its levels.
struct AvatarBasePredefinedData {
  int id = 0;
  std::string name;
  float uiYOffset = 0;
  int m_HousingSpace = 0, m_TrainingTime = 0;
  QELBarrackType barrackType = QELBarrackType::Normal;
  int barrackLevel = 0;
  float attackRange = 0, attackInterval = 0;
  FavoriteTarget favoriteTarget = FTT_Any;
  int additionalEffect = 0;
  ArmyType armyType = AT_Ground;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float areaAttackRange = 0, flightHeight = 0;
  bool shakeCamera = false;
  // Held by value, with level 0 first, so the highest level is the size less one.
  Array<AvatarUpgradePredefinedData> upgradeData;

  int housingSpace() const { return m_HousingSpace; }
  int trainingTime() const { return m_TrainingTime; }
  DESCRIBED(AvatarBasePredefinedData)
};

struct AvatarPredefinedData : DataAsset {
  using Troop = std::shared_ptr<AvatarBasePredefinedData>;
  // A null member means that the troop has no values here; AvatarDict leaves it out.
  Troop farmer, worker, footMan, archer, thief, trojan, griffin, cavalry, imperian, flamen, jakiro,
      titan, centaur, tauren;

  // Not const, because the first call fills mDict through AvatarDict.
  Troop GetData(int objectID);
  const Dictionary<int, Troop>& AvatarDict();
  // Const, so it cannot fill mDict itself and relies on an earlier call of GetData or AvatarDict.
  int GetMaxLevel(int objectID) const;

 private:
  // Shares ownership of the troops with the members above.
  Dictionary<int, Troop> mDict;  // made when it is first asked for
  DESCRIBED(AvatarPredefinedData)
};
