/*
 * Registers the parts of a shoot effect and the names of its shot kinds; the method bodies consist
 * of the NOT_BUILT marker alone.
 */
#include "battle/effects/ArrowShootEffect.h"

#include "engine/time/Routine.h"

DESCRIBE_ENUM(ShootEffectType) { MEMBERS(Projectile, Bomb, Missile, Beam, Effect, FallBomb); }

DESCRIBE(ArrowShootEffect, QELShootEffectBase) {
  // BeamShootEffect also has beamLength, duration and lineRenderer as parts, FallBombShootEffect
  // has FallBombWeight, and ProjectileShootEffect has ProjectileSpeed, maxShootRange and
  // maxShootAngle.
  PARTS(type, shootPoint, beamLength, duration, continousDamage, lineRenderer, FallBombWeight,
        BombSpeed, ProjectileSpeed, maxShootRange, maxShootAngle);
  CLASS_MARK(FramesOnSteps{});
}

void ArrowShootEffect::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void ArrowShootEffect::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void ArrowShootEffect::ShootAt() { NOT_BUILT(); }

Routine ArrowShootEffect::FlyProjectile() { NOT_BUILT(); }

Routine ArrowShootEffect::FlyBomb() { NOT_BUILT(); }

Routine ArrowShootEffect::FlyBeam() { NOT_BUILT(); }

Routine ArrowShootEffect::FlyFallBomb() { NOT_BUILT(); }

Vec3 ArrowShootEffect::TargetPoint() const { NOT_BUILT(); }

void ArrowShootEffect::FaceCamera() { NOT_BUILT(); }
