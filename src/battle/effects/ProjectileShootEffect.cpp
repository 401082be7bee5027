/*
 * Flies a shot that follows a moving target. Launch notes the full distance and the starting
 * pitch; onStep aims at the target's present place, or the last known one if the target is gone,
 * and hits once less than one step is left.
 */
#include "battle/effects/ProjectileShootEffect.h"

#include "battle/effects/EffectManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/objects/QELObject.h"

DESCRIBE(ProjectileShootEffect, QELShootEffectBase) {
  PARTS(ProjectileSpeed, maxShootRange, maxShootAngle);
}

void ProjectileShootEffect::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

void ProjectileShootEffect::Shoot(QELObject* owner, QELObject* target) {
  QELShootEffectBase::Shoot(owner, target);
  Launch();
}

void ProjectileShootEffect::Launch() {
  mStartPos = node().position();
  mTargetPos = mTarget->node().position();
  mTotalDist = Vec3::distance(mStartPos, mTargetPos);
  node().lookAt(mTargetPos);
  mInitRotX = node().angles().x;
  ShowShootEffect();
  FaceCamera();
}

void ProjectileShootEffect::onStep() {
  if (mHitted || !mOwner) return;
  if (mTarget) mTargetPos = mTarget->node().position();
  const Vec3 place = node().position(), way = mTargetPos - place;
  const float left = way.length(), step = ProjectileSpeed * Clock::stepTime();
  if (left < step) {
    // Read before Hit, so that the effect below does not depend on the owner still being there.
    const QELObjectID shooter = mOwner->objectID;
    Hit();
    EffectManager::instance()->HitEffect(mTargetPos, shooter);
    return;
  }
  // Its nose turns on the way; the last stretch leads to the target.
  const Vec3 aim = Quat::look(way).euler();
  // Share of the way flown: with 20 in all and 5 left it is 0.75. A start right on the target
  // counts as 1, which avoids dividing by zero.
  const float flown = mTotalDist > 0 ? 1 - left / mTotalDist : 1;
  node().rotation(Quat::euler({lerpAngle(mInitRotX, aim.x, flown), aim.y, aim.z}));
  node().position(place + node().forward() * std::min(step, left));
  FaceCamera();
}
