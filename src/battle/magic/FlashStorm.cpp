/*
 * Strikes the hero's target with lightning at once and then works off a queue of further places,
 * one per interval. TriggerCheck() leads to Trigger(), which calls Strike(); that does the first
 * damage and fills the queue, and onStep() empties it. The config rows have to be loaded before
 * Init(), which already reads the probability from them.
 */
#include "battle/magic/FlashStorm.h"

#include "battle/effects/EffectManager.h"
#include "battle/magic/SkillHits.h"
#include "battle/magic/TriggerBase.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(FlashStorm, QELSkill) {}

void FlashStorm::Init(Hero* hero) {
  QELSkill::Init(hero);
  mProbTrigger = get<ProbTrigger>();
  if (!mProbTrigger) return;
  mProbTrigger->probablility(mSkillVals->probability);
  mProbTrigger->uID(hero->uID);
}

void FlashStorm::InitWithPredefinedData() {
  mCnf = Conf::HeroSkillConfManager::Instance()->flashStorm;
  mSkillVals = mCnf->upgradeData.level(SkillLevel());
  mTriggerTime = mCnf->triggerTime;
}

void FlashStorm::TriggerCheck() {
  // The flag is cleared before Trigger() runs, because Trigger() sets it again if there is still
  // no target. A missed cast is thus tried at each check until it succeeds.
  if (std::exchange(mNextTrigger, false)) {
    Trigger();
  } else {
    mProbTrigger->TriggerCheck();
  }
}

void FlashStorm::Trigger() {
  if (mHero->target()) {
    Strike(mHero->target()->node().position());
  } else {
    mNextTrigger = true;
  }
}

// The first strike is at the target, the others fall around it.
void FlashStorm::Strike(Vec3 pos) {
  EffectManager::instance()->LightingMagicEffect(pos);
  AreaDamage(pos);
  // Strikes left over from an earlier cast are dropped.
  mHitPoses.clear();
  QELRandom& chance = RandomManager::instance()->Get(mHero->uID);
  // The spread is what rndRadius leaves beyond the radius of one strike: 6 and 2 give 4.
  const float radius = mCnf->attackRange, spread = mSkillVals->rndRadius - radius;
  // Counts from 1 because the first strike is already done: with 5 attack times, 4 places are
  // queued.
  for (int i = 1; i < mSkillVals->attackTimes; ++i) {
    const auto b = static_cast<float>(chance.Rand(100)), c = static_cast<float>(chance.Rand(100));
    mHitPoses.push_back(pos + Vec3(radius + spread * (b - 50) / 100, 0, radius + spread * c / 100));
  }
}

void FlashStorm::onStep() {
  if (mHitPoses.empty()) return;
  mElapseTime += Clock::stepTime();
  if (mElapseTime < mCnf->interval) return;
  // The remainder is kept, so the rhythm does not drift: with an interval of 0.3, a time of 0.35
  // leaves 0.05 for the next strike.
  mElapseTime -= mCnf->interval;
  const Vec3 place = mHitPoses.front();
  mHitPoses.erase(mHitPoses.begin());
  EffectManager::instance()->LightingMagicEffect(place);
  QuvMusicManager::instance()->PlayLightingAttack(true);
  AreaDamage(place);
}

void FlashStorm::AreaDamage(Vec3 pos) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  for (const auto& target : scene->GetAreaAttackTargetList(mHero, pos, mCnf->attackRange)) {
    // No list of those already hit is kept, so a target within reach of two strikes suffers both.
    if (target) skill::hit(*mHero, *target, num::toInt(mCnf->attackValue), "FlashStorm");
  }
  QELCamera::instance()->Shake(-1);
}
