/*
 * Runs a summons as a small state machine. CallRandomArmy starts it, and onStep counts the delay
 * and then calls the troops once, at the node's position and for the side that Init noted.
 */
#include "unmade/battle/magic/Summon_01.h"

#include "battle/magic/SupportCall.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(Summon_01, QELSkill) {}

DESCRIBE_ENUM(Summon_01::SummonSk) { MEMBERS(None, Skill, Summon, Done); }

void Summon_01::Init(Hero* hero) {
  QELSkill::Init(hero);
  friend_ = hero->friend_();
  hasCalled = false;
}

void Summon_01::InitWithPredefinedData() {
  const auto& row = *Conf::HeroSkillConfManager::Instance()->summon_01;
  // A level outside the table takes the nearest row.
  mSummon_01Vars = Conf::HeroSkillConfManager::Instance()->GetSkillValConf(
      num::clamp(SkillLevel(), 0, row.upgradeData.highest()), type);
}

void Summon_01::CallRandomArmy() {
  // Further calls do nothing until Init clears the flag.
  if (std::exchange(hasCalled, true)) return;
  mDelayCallArmyTime = 0;
  SkillStart();
  mState = SummonSk::Skill;
}

void Summon_01::onStep() {
  QELSkill::onStep();
  if (mState == SummonSk::Skill) {
    // Passes after a single step, so the delay starts counting on the next one.
    mState = SummonSk::Summon;
  } else if (mState == SummonSk::Summon) {
    mDelayCallArmyTime += Clock::stepTime();
    if (mDelayCallArmyTime < MaxDelaySummonTime) return;
    // Set before the troops are called, so the skill also ends when no values were found and
    // nobody comes.
    mState = SummonSk::Done;
    if (mSummon_01Vars)
      SupportCall::Summon(mSummon_01Vars->upgradeData, node().position(), friend_);
  }
}
