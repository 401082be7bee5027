#include "battle/effects/ProjectileShootEffect.h"

DESCRIBE(ProjectileShootEffect, QELShootEffectBase) {
  PARTS(ProjectileSpeed, maxShootRange, maxShootAngle);
}

void ProjectileShootEffect::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void ProjectileShootEffect::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void ProjectileShootEffect::onStep() { NOT_BUILT(); }

void ProjectileShootEffect::Launch() { NOT_BUILT(); }
