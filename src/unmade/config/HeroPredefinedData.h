// Built-in values of the first heroes. Battles and screens go by the hero table instead.
#pragma once

#include "battle/magic/QELSkillID.h"
#include "battle/units/FavoriteTarget.h"
#include "engine/store/DataAsset.h"
#include "game/objects/ArmyType.h"

struct HeroUpgradePredefinedData {
  int hitPoints = 0, attackValue = 0, armorValue = 0;
  DESCRIBED(HeroUpgradePredefinedData)
};

struct HeroBasePredefinedData {
  int id = 0;  // a QELObjectID
  std::string name;
  float uiYOffset = 0;
  int shrineLevel = 0;
  float movementSpeed = 0, attackRange = 0, attackInterval = 0;
  FavoriteTarget favoriteTarget = FTT_Any;
  int additionalEffect = 0;
  ArmyType armyType = AT_Ground;
  Targets targets = TARGETS_Ground;
  DamageType damageType = DAMAGE_Single;
  float areaAttackRange = 0, flightHeight = 0;
  int shakeCamera = 0;
  float recoverPercent = 0;
  QELSkillID skillID = QELSkillID::Aurora;
  float minDamaged = 0;
  std::vector<HeroUpgradePredefinedData> upgradeData;
  DESCRIBED(HeroBasePredefinedData)
};

// The highest level of heroes by that of the town centre.
struct HeroLevelRestriction {
  int cityLevel = 0, heroLevel = 0;
  DESCRIBED(HeroLevelRestriction)
};

class HeroPredefinedData : public DataAsset {
 public:
  std::vector<int> slotUnlockReqs;
  std::vector<HeroLevelRestriction> restrictions;
  HeroBasePredefinedData centurion, anthony, athena, mercenary;

  const HeroBasePredefinedData* GetData(int objectID) const;  // none for other heroes
  int GetMaxLevel(int objectID) const;
  int GetMaxHeroLevel(int objectID, int townLevel) const;
  DESCRIBED(HeroPredefinedData)
};
