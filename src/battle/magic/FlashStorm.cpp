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
  const auto& levels = mCnf->upgradeData;
  mSkillVals = levels.at(num::clamp(SkillLevel(), 0, static_cast<int>(levels.size()) - 1));
  mTriggerTime = mCnf->triggerTime;
}

void FlashStorm::TriggerCheck() {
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
  mHitPoses.clear();
  QELRandom& chance = RandomManager::instance()->Get(mHero->uID);
  const float radius = mCnf->attackRange, spread = mSkillVals->rndRadius - radius;
  for (int i = 1; i < mSkillVals->attackTimes; ++i) {
    const auto b = static_cast<float>(chance.Rand(100)), c = static_cast<float>(chance.Rand(100));
    mHitPoses.push_back(pos + Vec3(radius + spread * (b - 50) / 100, 0, radius + spread * c / 100));
  }
}

void FlashStorm::onStep() {
  if (mHitPoses.empty()) return;
  mElapseTime += Clock::stepTime();
  if (mElapseTime < mCnf->interval) return;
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
    if (target) skill::hit(*mHero, *target, num::toInt(mCnf->attackValue), "FlashStorm");
  }
  QELCamera::instance()->Shake(-1);
}

DESCRIBE(QelThunderstrike, QELSkill) {}

DESCRIBE_ENUM(QelThunderstrike::SkillSK) { MEMBERS(Idle, Attacking, Done); }

void QelThunderstrike::Init(Hero* hero) {
  QELSkill::Init(hero);
  mProbTrigger = get<ProbTrigger>();
  if (mProbTrigger) mProbTrigger->probablility(mUpCfg->probability);
  StopAttack();
}

void QelThunderstrike::InitWithPredefinedData() {
  mSkCfg = Conf::HeroSkillConfManager::Instance()->thump;
  const auto& levels = mSkCfg->upgradeData;
  mUpCfg = levels.at(num::clamp(SkillLevel(), 0, static_cast<int>(levels.size()) - 1));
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
  skill::hit(*mHero, *target, blows < 1 ? 0 : mUpCfg->attackValue / blows, "QelThunderstrike");
  if (mAtkTimes >= blows) StopAttack();
}
