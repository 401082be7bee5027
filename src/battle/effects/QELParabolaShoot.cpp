/*
 * Moves a thrown shot from one place to another and lands it once. Shoot sets the owner, both ends
 * and the duration, and has to come before the first onStep, which gives back a node without an
 * owner. On arrival onStep calls Hit for the damage, then shows the hit effect.
 */
#include "battle/effects/QELParabolaShoot.h"

#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "engine/time/Clock.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/QELObject.h"
#include "game/scenes/QELCamera.h"

namespace QuvUI {

DESCRIBE(QELParabolaShoot, Component) { PARTS(bulletSpeed, bulletHeight, hitEffect); }

Ref<QELParabolaShoot> QELParabolaShoot::NewResInst(const std::string& rname) {
  return NewResInst(rname, nullptr, {});
}

Ref<QELParabolaShoot> QELParabolaShoot::NewResInst(const std::string& rname, Node* tRoot,
                                                   Vec3 startPos) {
  bool releasesItself = false;
  const Ref<Node> made =
      EffectManager::instance()->PlayResSpawnEffect(rname, tRoot, startPos, releasesItself);
  return made ? made->getOrAdd<QELParabolaShoot>() : nullptr;
}

void QELParabolaShoot::Shoot(QELObject* owner, Vec3 startPos, Vec3 tgtPos) {
  mHitted = false;
  mOwner = owner;
  mStartPos = startPos;
  mTgtPos = tgtPos;
  mElapseTime = 0;
  mTotalTime = Vec3::distance(startPos, tgtPos) / bulletSpeed;
}

void QELParabolaShoot::onStep() {
  if (mHitted) return;
  if (!mOwner) return ObjectPool::giveBack(&node());  // the battle was left while it flew
  // The cap makes t exactly 1 at the end, however long the last step was.
  mElapseTime = std::min(mElapseTime + Clock::stepTime(), mTotalTime);
  const float t = mTotalTime > 0 ? mElapseTime / mTotalTime : 1;
  Vec3 place = Vec3::lerp(mStartPos, mTgtPos, t);
  // Replaces the interpolated height: with bulletHeight 10 it is 7.5 half way and 0 at the end.
  place.y = bulletHeight * (1 - t * t);
  node().position(place);
  if (t < 1) return;
  // Copied first because Hit runs the unit's damage code, after which the owner may be gone.
  const QELObjectID thrower = mOwner->objectID;
  Hit();
  EffectManager::instance()->EffectTowerHit(hitEffect, place);
  QuvMusicManager::instance()->PlayShootHitSE(thrower);
}

void QELParabolaShoot::Hit() {
  if (const Ref<AttackComponent> attack = mOwner->attackComponent()) {
    const Vec3 place = node().position();
    // A delegate takes the place of the owner's own damage; without an attack component neither
    // runs.
    if (mDamageDlg) {
      mDamageDlg(place);
    } else {
      mOwner->BulletDamage(place);
    }
    if (attack->shakeCamera()) QELCamera::instance()->Shake(-1);
    QuvMusicManager::instance()->PlayShootHitSE(mOwner->objectID);
  }
  mHitted = true;
  ObjectPool::giveBack(&node());
}

}  // namespace QuvUI
