/*
 * Throws a pooled stone from the hero's attack point at his target. TriggerCheck leaves the chance
 * to the probability trigger, and Trigger only places and launches the stone. On arrival
 * StonebowlerShoot leaves the effect to the attack component of its owner. The getters offer the
 * table values for the hero's skill level to others.
 */
#include "battle/magic/Stonebowler.h"

#include "battle/effects/EffectManager.h"
#include "battle/magic/SkillHits.h"
#include "battle/magic/TriggerBase.h"
#include "battle/units/Hercules.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "game/animation/AnimControl.h"
#include "game/objects/QELObject.h"

DESCRIBE(Stonebowler, QELSkill) { PARTS(pfbShoot); }

void Stonebowler::Init(Hero* hero) {
  QELSkill::Init(hero);
  mProbTrigger = get<ProbTrigger>();
  if (mProbTrigger && mUpCfg) mProbTrigger->probablility(mUpCfg->probability);
}

void Stonebowler::InitWithPredefinedData() {
  mSkCfg = Conf::HeroSkillConfManager::Instance()->stonebowler;
  // The row may be absent, and mUpCfg is then null; this is why Init checks it and the getters
  // fall back to 1.
  if (mSkCfg) mUpCfg = mSkCfg->upgradeData.find(SkillLevel());
}

void Stonebowler::TriggerCheck() {
  if (skill::hasLivingTarget(*mHero) && mProbTrigger) mProbTrigger->TriggerCheck();
}

void Stonebowler::Trigger() {
  // The target may be gone by the time of the cast; then no stone is taken from the pool.
  if (!mHero || !mHero->target() || !pfbShoot) return;
  Node* stone =
      ObjectPool::take(pfbShoot, mHero->anim()->AttackPoint->position(), pfbShoot->rotation());
  stone->parent(&node());
  stone->localRotation({});
  // Launched last, once position, parent and rotation are set.
  Ref(stone->get<StonebowlerShoot>())->Shoot(mHero);
}

float Stonebowler::Duration() const { return mUpCfg ? mUpCfg->duration : 1; }

float Stonebowler::Interval() const { return mSkCfg ? mSkCfg->interval : 1; }

int Stonebowler::AttackVal() const { return mUpCfg ? mUpCfg->attackValue : 1; }

float Stonebowler::AttackRange() const { return mUpCfg ? mUpCfg->attackRange : 1; }

float Stonebowler::PatrolRange() const { return mUpCfg ? mUpCfg->rndRadius : 1; }

DESCRIBE(StonebowlerShoot, ArcShootEffect) {}

void StonebowlerShoot::Begin() { EffectManager::instance()->EffectBombStart(node().position()); }

// What it does is decided by the one who throws.
void StonebowlerShoot::Hit() {
  if (const auto attack = mOwner->attackComponent()) attack->Hit();
  mHitted = true;
  GiveBack();
  // Only Hercules gets this further call; for other owners the cast gives null.
  if (auto* hercules = dynamic_cast<Hercules*>(mOwner.get())) hercules->ShootAttackHit(&node());
}
