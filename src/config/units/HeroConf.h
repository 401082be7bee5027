// What the table says of a hero: one row for the hero, one for each level.
#pragma once

#include "battle/magic/QELSkillID.h"
#include "battle/units/FavoriteTarget.h"
#include "config/core/Levels.h"
#include "game/objects/ArmyType.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

struct HeroUpgradeConf {
  int level = 0;  // for readers of the table: the place in the list counts
  int hitPoints = 0;
  int attackValue = 0;
  int armorValue = 0;
  int upgradeExp = 0;  // to the next level
  DESCRIBED(HeroUpgradeConf)
};

struct HeroConf {
  QELObjectID id{};
  std::string name;
  float uiYOffset = 0;
  int shrineLevel = 0;  // that unlocks the hero
  float movementSpeed = 0;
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
  float recoverPercent = 0;  // of the hit points, for each second at home
  QELSkillID skillID = QELSkillID::Aurora;
  float minDamaged = 0;  // this share of a hit's attack always comes through
  int manual_skill = 0;  // above 0 the player sets the skill off
  LevelsFrom1<HeroUpgradeConf> upgradeData;
  DESCRIBED(HeroConf)
};

}  // namespace Conf
