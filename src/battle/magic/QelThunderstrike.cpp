/*
 * Deals the damage of a skill as a series of blows, one per interval. Trigger only switches the
 * state; onStep lands the blows while the hero has a target, and losing it cancels the rest of the
 * series.
 */
#include "battle/magic/QelThunderstrike.h"

#include "battle/magic/SkillHits.h"
#include "battle/magic/TriggerBase.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/time/Clock.h"

DESCRIBE(QelThunderstrike, QELSkill) {}

DESCRIBE_ENUM(QelThunderstrike::SkillSK) { MEMBERS(Idle, Attacking, Done); }

void QelThunderstrike::Init(Hero* hero) {
  QELSkill::Init(hero);
  mProbTrigger = get<ProbTrigger>();
  // QELSkill::Init has already filled mUpCfg by calling InitWithPredefinedData.
  if (mProbTrigger) mProbTrigger->probablility(mUpCfg->probability);
  StopAttack();
}

void QelThunderstrike::InitWithPredefinedData() {
  mSkCfg = Conf::HeroSkillConfManager::Instance()->thump;
  mUpCfg = mSkCfg->upgradeData.level(SkillLevel());
}

void QelThunderstrike::TriggerCheck() {
  if (skill::hasLivingTarget(*mHero)) mProbTrigger->TriggerCheck();
}

void QelThunderstrike::StopAttack() {
  mAtkTimes = 0;
  mElapseTime = 0;
  mState = SkillSK::Idle;
}

void QelThunderstrike::Trigger() {
  // A new cast counts from zero, even in the middle of a series.
  StopAttack();
  mState = SkillSK::Attacking;
}

// The damage of the skill is spread over its blows.
void QelThunderstrike::onStep() {
  QELSkill::onStep();
  const Ref<QELObject> target = mHero ? mHero->target() : nullptr;
  if (!target) return StopAttack();
  if (mState != SkillSK::Attacking) return;
  mElapseTime += Clock::stepTime();
  if (mElapseTime < mSkCfg->interval) return;
  mElapseTime -= mSkCfg->interval;
  const int blows = mSkCfg->attackTimes;
  ++mAtkTimes;
  // An attackValue of 100 over 3 blows gives 33 each, 99 in all. With 0 blows the division is
  // avoided, and a single hit of 0 ends the series.
  skill::hit(*mHero, *target, blows < 1 ? 0 : mUpCfg->attackValue / blows, "QelThunderstrike");
  if (mAtkTimes >= blows) StopAttack();
}
