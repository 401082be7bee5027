// What the table says of a hero's skill: one row for the skill, one for each of its levels (from
// skill level 0 on). Every skill has classes of its own.
#pragma once

#include "battle/magic/QELSkillID.h"
#include "config/core/Levels.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

struct SkillConf {
  std::string name;
  QELSkillID type{};
  float triggerTime = 0;  // within the hero's animation

  virtual ~SkillConf() = default;
  DESCRIBED(SkillConf)
};

struct SkillUpgradeConf {
  int attackValue = 0;
  float attackRange = 0;
  float probability = 0;  // in percent

  virtual ~SkillUpgradeConf() = default;
  DESCRIBED(SkillUpgradeConf)
};

// Whirlwinds.
struct WhirlwindUpgradeConf : SkillUpgradeConf {
  float duration = 0;
  float interval = 0;  // between its hits
  DESCRIBED(WhirlwindUpgradeConf)
};

struct WhirlwindConf : SkillConf {
  LevelsFrom0<WhirlwindUpgradeConf> upgradeData;
  DESCRIBED(WhirlwindConf)
};

struct Whirlwind_01Conf : SkillConf {
  LevelsFrom0<WhirlwindUpgradeConf> upgradeData;
  DESCRIBED(Whirlwind_01Conf)
};

struct Whirlwind_02Conf : SkillConf {
  LevelsFrom0<WhirlwindUpgradeConf> upgradeData;
  DESCRIBED(Whirlwind_02Conf)
};

// Calls for troops; SkillValConf says which ones come.
struct SupportCallUpgradeConf : SkillUpgradeConf {
  float intervalTime = 0;  // between two calls
  int hero_level = 0;
  DESCRIBED(SupportCallUpgradeConf)
};

struct SupportCallConf : SkillConf {
  LevelsFrom0<SupportCallUpgradeConf> upgradeData;
  DESCRIBED(SupportCallConf)
};

struct Summon_01Conf : SkillConf {
  LevelsFrom0<SupportCallUpgradeConf> upgradeData;
  DESCRIBED(Summon_01Conf)
};

struct FollowSupportConf : SkillConf {
  LevelsFrom0<SkillUpgradeConf> upgradeData;
  DESCRIBED(FollowSupportConf)
};

// Effects that move on from the hero.
struct AuroraConf : SkillConf {
  float speed = 0;
  LevelsFrom0<SkillUpgradeConf> upgradeData;
  DESCRIBED(AuroraConf)
};

struct Shockwave_01Conf : SkillConf {
  float speed = 0;
  LevelsFrom0<SkillUpgradeConf> upgradeData;
  DESCRIBED(Shockwave_01Conf)
};

// Strikes, one after the other.
struct FlashStormUpgradeConf : SkillUpgradeConf {
  int attackTimes = 0;
  float rndRadius = 0;  // within which they fall
  DESCRIBED(FlashStormUpgradeConf)
};

struct FlashStormConf : SkillConf {
  float attackValue = 0, attackRange = 0;  // of one strike
  float interval = 0;
  LevelsFrom0<FlashStormUpgradeConf> upgradeData;
  DESCRIBED(FlashStormConf)
};

struct ProductionConf : SkillConf {
  float attackValue = 0, attackRange = 0;  // of one strike
  float interval = 0;
  LevelsFrom0<SkillUpgradeConf> upgradeData;
  DESCRIBED(ProductionConf)
};

struct ThunderstrikeConf : SkillConf {
  LevelsFrom0<SkillUpgradeConf> upgradeData;
  float interval = 0;
  int attackTimes = 0;
  DESCRIBED(ThunderstrikeConf)
};

struct StonebowlerUpgradeConf : SkillUpgradeConf {
  float duration = 0;
  float attackTimes = 0;
  float rndRadius = 0;
  std::string favoriteTargets, antiFavors;  // object ids, and what is added to the attack
  // Object ids, and the percent that the skill leaves of their blessings.
  std::string anti_bless_targets, anti_hp_bless, anti_atk_bless;

  int GetFavoriteAtk(QELObjectID atkId) const;
  int GetBlessHpPercent(QELObjectID atkId) const;
  int GetBlessAtkPercent(QELObjectID atkId) const;

 private:
  Parsed<std::vector<QELObjectID>> mFavorIds;
  Parsed<std::vector<int>> mFavorVals;
  Parsed<std::vector<QELObjectID>> mBlessIds;
  Parsed<std::vector<int>> mBlessHpVals, mBlessAtkVals;
  DESCRIBED(StonebowlerUpgradeConf)
};

struct StonebowlerConf : SkillConf {
  float interval = 0;
  int intervalTime = 0;  // the most troops that are weak at once
  LevelsFrom0<StonebowlerUpgradeConf> upgradeData;
  DESCRIBED(StonebowlerConf)
};

struct RockFallUpConf : SkillUpgradeConf {
  int attackTimes = 0;
  float rndRadius = 0;
  std::string favoriteTargets, antiFavors;  // object ids, and the attack against them

  int GetFavoriteAtk(QELObjectID atkId) const;

 private:
  Parsed<std::vector<QELObjectID>> mFavorIds;
  Parsed<std::vector<int>> mFavorVals;
  DESCRIBED(RockFallUpConf)
};

struct RockFallConf : SkillConf {
  int interval = 0;  // from one use to the next, in seconds
  float skillDelay = 0;
  LevelsFrom0<RockFallUpConf> upgradeData;
  DESCRIBED(RockFallConf)
};

}  // namespace Conf
