/*
 * Calls a single group of troops to the battle, chosen by weight from the groups of the skill's
 * level. Both skills here load their groups in InitWithPredefinedData, take the side from the hero
 * in Init and end in the same weighted draw. Summon_01 spreads the call over several steps:
 * CallRandomArmy starts it and onStep finishes it. SupportCall calls at once, for an attacker from
 * Init itself. In both, hasCalled lets one call through until Init clears it.
 */
#include "battle/magic/Summon_01.h"

#include "battle/magic/SkillHits.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(Summon_01, QELSkill) {}

DESCRIBE_ENUM(Summon_01::SummonSk) { MEMBERS(None, Skill, Summon, Done); }

namespace {

using Groups = Conf::Rows<Conf::SkillValUpgradeConf>;

// One group by weight, with a chance that every replay repeats.
void summon(const Groups& groups, Vec3 place, bool friendly) {
  // The weights need not add up to 100, because the draw is scaled by their total. With weights 30
  // and 70, a Rand() of 30 gives drawn 30 and takes the first group, while 31 takes the second.
  int total = 0;
  for (const auto& group : groups) total += group->probability;
  // Multiplying before dividing matters: in whole numbers, Rand() / 100 alone would be 0 for each
  // value below 100. The draw is taken even when the list is empty, so the generator moves on
  // although nobody is called.
  const int drawn = total * RandomManager::instance()->Get(0).Rand() / 100;
  int sum = 0;
  for (const auto& group : groups) {
    sum += group->probability;
    if (sum < drawn) continue;
    QELCamera::ActiveScene()->OnSupportCall(group->objectID, group->army_level, group->count, place,
                                            friendly);
    return;
  }
}

std::shared_ptr<Conf::SkillValConf> groupsOf(
    const Conf::LevelsFrom0<Conf::SupportCallUpgradeConf>& rows, int level, QELSkillID kind) {
  // Clamping lets a level above the highest row use that row and a negative one use row 0. Callers
  // check the result for null.
  return Conf::HeroSkillConfManager::Instance()->GetSkillValConf(
      num::clamp(level, 0, rows.highest()), kind);
}

}  // namespace

void Summon_01::Init(Hero* hero) {
  QELSkill::Init(hero);
  friend_ = hero->friend_();
  hasCalled = false;
}

void Summon_01::InitWithPredefinedData() {
  const auto& row = *Conf::HeroSkillConfManager::Instance()->summon_01;
  mSummon_01Vars = groupsOf(row.upgradeData, SkillLevel(), type);
}

void Summon_01::CallRandomArmy() {
  // The flag is set as it is tested, so a second call returns before it can restart the delay or
  // the state.
  if (std::exchange(hasCalled, true)) return;
  mDelayCallArmyTime = 0;
  SkillStart();
  mState = SummonSk::Skill;
}

void Summon_01::onStep() {
  QELSkill::onStep();
  if (mState == SummonSk::Skill) {
    // The first step only leaves Skill and counts no time. With steps of 0.25 s and a delay of 1
    // s, the troops would come on the fifth step.
    mState = SummonSk::Summon;
  } else if (mState == SummonSk::Summon) {
    mDelayCallArmyTime += Clock::stepTime();
    if (mDelayCallArmyTime < MaxDelaySummonTime) return;
    // Done is set before the groups are looked at, so the sequence ends even when there are none.
    // The position is read now, not when the skill started.
    mState = SummonSk::Done;
    if (mSummon_01Vars) summon(mSummon_01Vars->upgradeData, node().position(), friend_);
  }
}

DESCRIBE(SupportCall, QELSkill) {}

// The attacker's hero calls as it comes, a defender when it is attacked.
void SupportCall::Init(Hero* hero) {
  QELSkill::Init(hero);
  friend_ = hero->friend_();
  hasCalled = false;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (!friend_ || dynamic_cast<const LowLimitSceneManager*>(scene.get())) return;
  hero->useSkill(true);
  // mCallData must be filled by now: with an empty list nobody comes, yet hasCalled is used up.
  CallRandomArmy();
}

void SupportCall::InitWithPredefinedData() {
  const auto& row = *Conf::HeroSkillConfManager::Instance()->supportCall;
  mInterval = row.upgradeData.level(SkillLevel())->intervalTime;
  const auto groups = groupsOf(row.upgradeData, SkillLevel(), type);
  // Without a row the list becomes empty instead of keeping older groups, so the draw needs no
  // null check.
  mCallData = groups ? groups->upgradeData : Groups();
}

void SupportCall::CallRandomArmy() {
  if (!std::exchange(hasCalled, true)) summon(mCallData, node().position(), friend_);
}
