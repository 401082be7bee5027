/*
 * Names the fields of the hero skills and their level rows for reflection, and answers what a
 * level does to a given target. Those answers pair two '|' lists by position, ids in one and
 * numbers in the other, each parsed through a Parsed member. The getters differ in what a target
 * outside the list gets, since each number is used differently.
 */
#include "config/units/SkillConf.h"

#include "config/buildings/BuildingConf.h"

namespace Conf {

DESCRIBE(SkillConf) { FIELDS(name, type, triggerTime); }

DESCRIBE(SkillUpgradeConf) { FIELDS(attackValue, attackRange, probability); }

DESCRIBE(WhirlwindUpgradeConf, SkillUpgradeConf) { FIELDS(duration, interval); }

DESCRIBE(WhirlwindConf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(Whirlwind_01Conf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(Whirlwind_02Conf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(SupportCallUpgradeConf, SkillUpgradeConf) { FIELDS(intervalTime, hero_level); }

DESCRIBE(SupportCallConf, SkillConf) { FIELDS(upgradeData); }

// Its levels are SupportCallUpgradeConf rows too, so a field added there reaches both skills.
DESCRIBE(Summon_01Conf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(FollowSupportConf, SkillConf) { FIELDS(upgradeData); }

DESCRIBE(AuroraConf, SkillConf) { FIELDS(speed, upgradeData); }

DESCRIBE(Shockwave_01Conf, SkillConf) { FIELDS(speed, upgradeData); }

DESCRIBE(FlashStormUpgradeConf, SkillUpgradeConf) { FIELDS(attackTimes, rndRadius); }

DESCRIBE(FlashStormConf, SkillConf) { FIELDS(attackValue, attackRange, interval, upgradeData); }

DESCRIBE(ProductionConf, SkillConf) { FIELDS(attackValue, attackRange, interval, upgradeData); }

DESCRIBE(ThunderstrikeConf, SkillConf) { FIELDS(upgradeData, interval, attackTimes); }

DESCRIBE(StonebowlerUpgradeConf, SkillUpgradeConf) {
  FIELDS(duration, attackTimes, rndRadius, favoriteTargets, antiFavors, anti_bless_targets,
         anti_hp_bless, anti_atk_bless);
}

namespace {

// Unlike other lists, what is no number is left out here, and the later values move up.
std::vector<int> numbersOf(const std::string& list) {
  std::vector<int> numbers;
  for (const std::string& word : text::split(list, '|')) {
    int number = 0;
    // "5|x|7" gives 5 and 7, so 7 then belongs to the second id, not the third.
    if (text::parse(word, number)) numbers.push_back(number);
  }
  return numbers;
}

}  // namespace

// The value is added to the attack, so 0 for other targets changes nothing.
int StonebowlerUpgradeConf::GetFavoriteAtk(QELObjectID atkId) const {
  const auto& ids = mFavorIds.get([this] { return BuildingConf::SplitIds(favoriteTargets); });
  return valueAt(ids, atkId, mFavorVals.get([this] { return numbersOf(antiFavors); }), 0);
}

// Other targets get 100, which leaves their blessing whole.
int StonebowlerUpgradeConf::GetBlessHpPercent(QELObjectID atkId) const {
  const auto& ids = mBlessIds.get([this] { return BuildingConf::SplitIds(anti_bless_targets); });
  return valueAt(ids, atkId, mBlessHpVals.get([this] { return numbersOf(anti_hp_bless); }), 100);
}

// Shares mBlessIds with GetBlessHpPercent, so both must parse the same column; whichever runs
// first may fill it for the other.
int StonebowlerUpgradeConf::GetBlessAtkPercent(QELObjectID atkId) const {
  const auto& ids = mBlessIds.get([this] { return BuildingConf::SplitIds(anti_bless_targets); });
  return valueAt(ids, atkId, mBlessAtkVals.get([this] { return numbersOf(anti_atk_bless); }), 100);
}

DESCRIBE(StonebowlerConf, SkillConf) { FIELDS(interval, intervalTime, upgradeData); }

DESCRIBE(RockFallUpConf, SkillUpgradeConf) {
  FIELDS(attackTimes, rndRadius, favoriteTargets, antiFavors);
}

// Replaces the attack instead of adding to it, so other targets get attackValue.
int RockFallUpConf::GetFavoriteAtk(QELObjectID atkId) const {
  const auto& ids = mFavorIds.get([this] { return BuildingConf::SplitIds(favoriteTargets); });
  const auto& values = mFavorVals.get([this] { return text::splitInts(antiFavors); });
  const int attack = valueAt(ids, atkId, values, attackValue);
  // Here probability serves as a divisor: an attack of 100 with 3 parts gives 33, as the integer
  // division drops the rest. Below 1 the attack stays whole, which also keeps 0 out of the
  // division.
  const int parts = num::toInt(probability);
  return parts >= 1 ? attack / parts : attack;
}

DESCRIBE(RockFallConf, SkillConf) { FIELDS(interval, skillDelay, upgradeData); }

}  // namespace Conf
