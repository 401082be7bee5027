// ProjectileShootEffect does this now.
// The projectile of many shooters: an arrow, a bomb in a high arc, a beam or a falling bomb, as its
// template says.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class Line;
class Node;
class QELObject;
class Routine;

enum class ShootEffectType : int {
  Projectile = 0,
  Bomb = 1,
  Missile = 2,  // this one and Effect stay where they are
  Beam = 3,
  Effect = 4,
  FallBomb = 5
};

class ArrowShootEffect : public QELShootEffectBase {
 public:
  ShootEffectType type = ShootEffectType::Projectile;
  Ref<Node> shootPoint;  // which a beam follows
  float beamLength = std::numeric_limits<float>::infinity();
  float duration = 0;            // not used: a beam takes 0.7 s
  bool continousDamage = false;  // a beam that does not hit at its end
  Ref<Line> lineRenderer;
  float FallBombWeight = 0.1f;  // speeds
  float BombSpeed = 3;          // over a distance of 10
  float ProjectileSpeed = 10;
  float maxShootRange = 10;  // from this distance on an arrow starts with the full tilt
  float maxShootAngle = 20;  // degrees

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;

 private:
  void ShootAt();  // starts the flight of its type
  Routine FlyProjectile();
  Routine FlyBomb();
  Routine FlyBeam();
  Routine FlyFallBomb();
  Vec3 TargetPoint() const;
  // Forward by so much, with a nose that turns from its first pitch to the target's.
  void Advance(Vec3 aim, float firstPitch, float flown, float way);
  DESCRIBED(ArrowShootEffect)
};
