/*
 * Drops a bomb along a line fixed at launch. Launch turns the node toward the point at the
 * target's height straight below it, and onStep moves it forward until it has passed that height,
 * which counts as the hit.
 */
#include "battle/effects/FallBombShootEffect.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/map/MapPos.h"
#include "game/objects/QELObject.h"

DESCRIBE(FallBombShootEffect, QELShootEffectBase) { PARTS(FallBombWeight); }

void FallBombShootEffect::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

void FallBombShootEffect::Shoot(QELObject* owner, QELObject* target) {
  QELShootEffectBase::Shoot(owner, target);
  Launch();
}

void FallBombShootEffect::Launch() {
  mTargetPos = node().position();
  // Only the height comes from the target, so the bomb does not follow one that moves aside.
  mTargetPos.y = mTarget->GetAttackPosition(mOwner, MapPos::Null()).y;
  node().lookAt(mTargetPos);
  ShowShootEffect();
}

void FallBombShootEffect::onStep() {
  if (mHitted || !mOwner) return;
  if (node().position().y < mTargetPos.y) return Hit();
  node().position(node().position() + node().forward() * (FallBombWeight * Clock::stepTime()));
}
