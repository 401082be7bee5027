/*
 * Carries a node along an arc in a time that follows from the distance. Shoot stores the flight
 * and resets its clock, onStep moves the node and calls Hit at the end. Hit offers the damage to
 * CallDamageDelegate first and lets the owner deal it if that returns false; QelTitanShoot answers
 * with a delegate.
 */
#include "unmade/battle/effects/QELParabolaT.h"

#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/QELObject.h"
#include "game/scenes/QELCamera.h"

namespace QuvUI {

DESCRIBE(QELParabolaT, Component) { PARTS(bulletSpeedX, bulletSpeedY, hitEffect); }

void QELParabolaT::Shoot(QELObject* owner, Vec3 startPos, Vec3 tgtPos) {
  mHitted = false;
  mOwner = owner;
  mStartPos = startPos;
  mTgtPos = tgtPos;
  mElapseTime = 0;
  // A distance of 20 at speed 10 takes 2 seconds.
  mTotalTime = Vec3::distance(startPos, tgtPos) / bulletSpeedX;
}

void QELParabolaT::onStep() {
  if (mHitted || !mOwner) return;
  mElapseTime = std::min(mElapseTime + Clock::stepTime(), mTotalTime);
  // A shot onto its own start has no flight time; it then lands in its first step instead of
  // dividing zero by zero.
  const float t = mTotalTime > 0 ? mElapseTime / mTotalTime : 1;
  if (t >= 1) {
    // Read before Hit, which can hand control to outside code through the delegate.
    const QELObjectID thrower = mOwner->objectID;
    Hit();
    EffectManager::instance()->EffectTowerHit(hitEffect, node().position());
    QuvMusicManager::instance()->PlayShootHitSE(thrower);
  }
  Vec3 place = Vec3::lerp(mStartPos, mTgtPos, t);
  // The product is 0 at both ends and 0.25 half way, so a bulletSpeedY of 8 peaks at 2.
  place.y = bulletSpeedY * t * (1 - t);
  node().position(place);
}

void QELParabolaT::Hit() {
  if (const Ref<AttackComponent> attack = mOwner->attackComponent()) {
    if (!CallDamageDelegate()) mOwner->BulletDamage(node().position());
    if (attack->shakeCamera()) QELCamera::instance()->Shake(-1);
    QuvMusicManager::instance()->PlayShootHitSE(mOwner->objectID);
  }
  // Makes onStep return early until Shoot clears it.
  mHitted = true;
}

DESCRIBE(QelTitanShoot, QELParabolaT) {}

bool QelTitanShoot::CallDamageDelegate() {
  if (!mDamageDlg) return false;
  mDamageDlg(this);
  return true;
}

}  // namespace QuvUI
