/*
 * Moves one shot to its target, with a routine for each kind of flight. Shoot lets the base class
 * take owner and target, then ShootAt starts the routine that belongs to type; Missile and Effect
 * start none. Arrow and bomb share Advance and end on coming near their aim, the falling bomb ends
 * on passing a height, and the beam lasts for a fixed time.
 */
#include "unmade/battle/effects/ArrowShootEffect.h"

#include "battle/effects/EffectManager.h"
#include "battle/units/AirForce.h"
#include "engine/draw/Line.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/map/MapPos.h"

DESCRIBE_ENUM(ShootEffectType) { MEMBERS(Projectile, Bomb, Missile, Beam, Effect, FallBomb); }

DESCRIBE(ArrowShootEffect, QELShootEffectBase) {
  PARTS(type, shootPoint, beamLength, duration, continousDamage, lineRenderer, FallBombWeight,
        BombSpeed, ProjectileSpeed, maxShootRange, maxShootAngle);
  CLASS_MARK(FramesOnSteps{});
}

namespace {

constexpr float arrival = 0.25f;  // so near it hits

}  // namespace

void ArrowShootEffect::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

void ArrowShootEffect::Shoot(QELObject* owner, QELObject* target) {
  // Must come first: the flights read mOwner and mTarget, which this class does not set itself.
  QELShootEffectBase::Shoot(owner, target);
  ShootAt();
}

void ArrowShootEffect::ShootAt() {
  switch (type) {
    case ShootEffectType::Projectile:
      run(FlyProjectile());
      break;
    case ShootEffectType::Bomb:
      run(FlyBomb());
      break;
    case ShootEffectType::Beam:
      run(FlyBeam());
      break;
    case ShootEffectType::FallBomb:
      run(FlyFallBomb());
      break;
    case ShootEffectType::Missile:
    case ShootEffectType::Effect:
      break;
  }
}

// Taken at the start: the shot does not follow.
Vec3 ArrowShootEffect::TargetPoint() const {
  // Only a Griffin asks the target for an attack position; for other owners the target's own
  // position is the aim.
  if (!dynamic_cast<const Griffin*>(mOwner.get())) return mTarget->node().position();
  return mTarget->GetAttackPosition(mOwner, MapPos::Null());
}

// Yaw and roll turn to the aim at once, while pitch is blended by the share flown: from -20 to 10
// degrees, half way gives -5. The step goes along the nose and not straight at the aim, which
// bends the path into an arc.
void ArrowShootEffect::Advance(Vec3 aim, float firstPitch, float flown, float way) {
  const Vec3 turn = Quat::look(aim - node().position()).euler();
  node().rotation(Quat::euler({lerpAngle(firstPitch, turn.x, flown), turn.y, turn.z}));
  node().position(node().position() + node().forward() * way);
  FaceCamera();
}

Routine ArrowShootEffect::FlyProjectile() {
  const Vec3 aim = TargetPoint(), start = node().position();
  const float whole = Vec3::distance(start, aim);
  node().lookAt(mTarget->node().position());
  // With the default range of 10 and angle of 20, a target at distance 5 gives 0.5 * 20 = 10
  // degrees. The clamp holds larger angles from a template at 42.
  const float tilt =
      num::clamp(std::min(1.0f, whole / maxShootRange) * maxShootAngle, -42.0f, 42.0f);
  // Multiplied on the right, so that it tilts about the arrow's own axis after lookAt. The minus
  // lifts the nose.
  node().localRotation(node().localRotation() * Quat::euler({-tilt, 0, 0}));
  const float pitch = node().angles().x;
  ShowShootEffect();
  while (!mHitted) {
    const float left = Vec3::distance(node().position(), aim);
    // Tested before the division by whole below, so a target at the very start is hit without
    // dividing by zero.
    if (left < arrival) {
      Hit();
      co_return;
    }
    Advance(aim, pitch, 1 - left / whole, std::min(ProjectileSpeed * Clock::frameTime(), left));
    co_await nextFrame();
  }
}

// Rises steeply and comes down on the target, faster and faster.
Routine ArrowShootEffect::FlyBomb() {
  constexpr float steep = -80, quicker = 1.3f, speedDistance = 10;
  const Vec3 aim = TargetPoint();
  const float whole = Vec3::distance(node().position(), aim);
  // Grows with the distance, so near and far bombs fly for about the same time: over 20, a
  // BombSpeed of 3 becomes 6.
  const float speed = BombSpeed * whole / speedDistance;
  ShowShootEffect();
  while (!mHitted) {
    const Vec3 place = node().position();
    const float left = Vec3::distance(place, aim);
    if (left < arrival) {
      Hit();
      co_return;
    }
    // Measured at the height of the aim, so that climbing does not count as progress.
    const float flown = 1 - Vec3::distance({place.x, aim.y, place.z}, aim) / whole;
    // Rises evenly from 1 to 1.3 times the speed; half way it is 1.15 times.
    const float now = speed + (quicker - 1) * speed * flown;
    Advance(aim, steep, flown, std::min(now * Clock::frameTime(), left));
    co_await nextFrame();
  }
}

Routine ArrowShootEffect::FlyBeam() {
  constexpr float shown = 0.7f;
  const Vec3 aim = TargetPoint();
  const Ref<Node> glow = ShowShootEffect();
  // The impact shows at once, whereas Hit waits for the end of the loop.
  EffectManager::instance()->HitEffect(aim, BID_JupiterStatue);
  for (float left = shown; left > 0;) {
    // The start may move with the shooter while the aim stays, so the line is worked out anew each
    // frame.
    if (shootPoint) node().position(shootPoint->position());
    const Vec3 from = node().position(), way = aim - from;
    if (glow) glow->position(from);
    left -= Clock::frameTime();
    if (lineRenderer) {
      // An infinite beamLength ends the line at the aim; a beamLength of 4 stops it after 4 of 10.
      lineRenderer->points = {from, from + way.unit() * std::min(way.length(), beamLength)};
    }
    // A lost target ends either beam early: the continuous one is given back here, the other goes
    // on to Hit below.
    if (!mTarget && continousDamage) GiveBack();
    if (!mTarget) break;
    co_await nextFrame();
  }
  if (!continousDamage) Hit();
}

Routine ArrowShootEffect::FlyFallBomb() {
  // Straight below the start, at the target's height, so the bomb drops vertically.
  Vec3 aim = node().position();
  aim.y = mTarget->GetAttackPosition(mOwner, MapPos::Null()).y;
  node().lookAt(aim);
  ShowShootEffect();
  while (!mHitted) {
    // Compares heights and not distance, so a long frame that carries the bomb past its aim still
    // counts as a hit.
    if (node().position().y < aim.y) {
      Hit();
      co_return;
    }
    node().position(node().position() + node().forward() * (FallBombWeight * Clock::frameTime()));
    co_await nextFrame();
  }
}
