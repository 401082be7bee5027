/*
 * Deals damage around the hero, either in one blow or in pulses. Level values come from the
 * configuration, TriggerCheck decides by chance, and Trigger starts the effect. For the lasting
 * kind Trigger only sets the step count, and onStep deals the hits.
 */
#include "battle/magic/Whirlwind.h"

#include "battle/magic/SkillHits.h"
#include "battle/magic/TriggerBase.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/effects_and_sound/QuvMusicManager.h"

DESCRIBE(Whirlwind, QELSkill) {}

void Whirlwind::Init(Hero* hero) {
  QELSkill::Init(hero);
  mProbTrigger = get<ProbTrigger>();
  // Passes on the probability as it stands now, so the level values must be loaded before this.
  if (mProbTrigger) mProbTrigger->probablility(mProbability);
}

void Whirlwind::InitWithPredefinedData() {
  const auto& row = *Conf::HeroSkillConfManager::Instance()->whirlwind;
  const auto& level = *row.upgradeData.level(SkillLevel());
  mAttackValue = level.attackValue;
  mAttackRange = level.attackRange;
  mProbability = level.probability;
  mTriggerTime = row.triggerTime;
}

void Whirlwind::TriggerCheck() { mProbTrigger->TriggerCheck(); }

void Whirlwind::Trigger() {
  if (skill::hitAround(*mHero, node().position(), mAttackRange, mAttackValue, "Whirlwind")) {
    QuvMusicManager::instance()->PlayFightHitSE(mHero->objectID);
  }
}

DESCRIBE(LastingWhirlwind, QELSkill) {}

void LastingWhirlwind::InitWithPredefinedData() {
  const auto row = Conf::HeroSkillConfManager::Instance()->GetData(kind());
  // A kind other than Whirlwind_01 is read as Whirlwind_02; a row of the wrong type throws
  // std::bad_cast.
  const auto& levels = kind() == QELSkillID::Whirlwind_01
                           ? dynamic_cast<const Conf::Whirlwind_01Conf&>(*row).upgradeData
                           : dynamic_cast<const Conf::Whirlwind_02Conf&>(*row).upgradeData;
  mSkillVals = levels.level(SkillLevel());
}

void LastingWhirlwind::TriggerCheck() { RunTriggerCheck(num::toInt(mSkillVals->probability)); }

void LastingWhirlwind::Trigger() {
  mInSkilling = true;
  // Rounding keeps a quotient just under a whole number from losing a step: 3 s in steps of 0.02 s
  // gives 150.
  mStepsLeft = num::toInt(std::round(mSkillVals->duration / Clock::stepTime()));
  SkillStart();
}

// The pulse in which the time runs out still hits.
void LastingWhirlwind::onStep() {
  if (!mInSkilling) return;
  --mStepsLeft;
  mElapseTime += Clock::stepTime();
  if (mElapseTime < mSkillVals->interval) return;
  mElapseTime = 0;
  // A cast ends only on a hit. With steps of 0.25 s, a duration of 2 s and an interval of 0.75 s,
  // hits fall on steps 3, 6 and 9, so it lasts 2.25 s.
  if (mStepsLeft <= 0) mInSkilling = false;
  skill::hitAround(*mHero, node().position(), mSkillVals->attackRange, mSkillVals->attackValue,
                   enumText(kind()));
}

DESCRIBE(Whirlwind_01, LastingWhirlwind) {}
