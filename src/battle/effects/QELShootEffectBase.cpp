/*
 * Holds what projectiles share: Shoot stores owner and target, and Hit turns the arrival into
 * damage, sound and effect through the owner's attack component before it gives the node back.
 */
#include "battle/effects/QELShootEffectBase.h"

#include "battle/defences/SlimeTower.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/Army.h"
#include "battle/units/AttackComponent.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(QELShootEffectBase, Component) { PARTS(shootAudio, hitAudio, shootEffect, hitEffect); }

void QELShootEffectBase::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

void QELShootEffectBase::Shoot(QELObject* owner, QELObject* target) {
  mOwner = owner;
  mTarget = target;
  // A reused node still carries the flag of its last flight.
  mHitted = false;
}

// Whom the damage reaches is decided now, by the owner: its target may have changed on the way.
void QELShootEffectBase::Hit() {
  const Vec3 place = node().position();
  const Ref<AttackComponent> attack = mOwner->attackComponent();
  if (auto* slime = dynamic_cast<SlimeTower*>(mOwner.get())) {
    // A slime tower makes no Damage call here: it sets its slime attack on an army, and other
    // targets get nothing.
    if (auto* army = dynamic_cast<Army*>(mTarget.get())) {
      army->SetSlimeAttack(attack->interval(), slime);
    }
  } else {
    if (attack) {
      attack->Damage(place);
      if (attack->shakeCamera()) QELCamera::instance()->Shake(-1);
      QuvMusicManager::instance()->PlayShootHitSE(mOwner->objectID);
    }
    if (hitEffect) EffectManager::instance()->EffectTowerHit(hitEffect, place);
  }
  if (attack) attack->Hit();
  mHitted = true;
  GiveBack();
}

// The node may be gone or in use again after this, so Hit reads its place and sets mHitted before.
void QELShootEffectBase::GiveBack() {
  if (mArtifactCfx) {
    node().destroy();
  } else {
    ObjectPool::giveBack(&node());
  }
}

void QELShootEffectBase::FaceCamera() {
  // The node's own forward serves as up, which keeps its heading while the picture faces the
  // camera.
  node().rotation(Quat::look(QELCamera::s_VectorBack(), node().forward()) * sPlaneSelfRotation());
}

Ref<Node> QELShootEffectBase::ShowShootEffect() const {
  return shootEffect ? ObjectPool::take(shootEffect, node().position()) : nullptr;
}
