/*
 * Fires through the base class, then drops the target, so that the shot has nobody left to follow.
 */
#include "pets/towers_and_posts/PetTowerShootEffect.h"

#include "game/objects/QELObject.h"

namespace QelPet {

DESCRIBE(PetTowerShootEffect, ProjectileShootEffect) {}

void PetTowerShootEffect::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

void PetTowerShootEffect::Shoot(QELObject* owner, QELObject* target) {
  ProjectileShootEffect::Shoot(owner, target);
  mTarget = nullptr;
}

}  // namespace QelPet
