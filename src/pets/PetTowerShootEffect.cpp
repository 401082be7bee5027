/*
 * Registers the pet tower's projectile effect, with its speed as a described part, and defines its
 * step hook and two ways to shoot.
 */
#include "pets/PetTowerShootEffect.h"

namespace QelPet {

DESCRIBE(PetTowerShootEffect, QELShootEffectBase) { PARTS(ProjectileSpeed); }

void PetTowerShootEffect::onStep() { NOT_BUILT(); }

void PetTowerShootEffect::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

// Chosen when the caller names a target; the other overload receives the owner alone.
void PetTowerShootEffect::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

}  // namespace QelPet
