/*
 * Moves a projectile along an arc laid out in camera space. Shoot fixes both ends, the duration
 * and the curve once; onStep then hands the elapsed time to Fly, which works out the place anew,
 * so uneven steps add no error.
 */
#include "battle/effects/ProjectileShootEffectV2.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/objects/QELObject.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(ArcShootEffect, QELShootEffectBase) { PARTS(m_HorizontalSpeed, m_AdditionalBulletHeight); }

void ArcShootEffect::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

// The top lies at the share 1 / (bend + 1) of the way.
void ArcShootEffect::Shoot(QELObject* owner, QELObject* target) {
  QELShootEffectBase::Shoot(owner, target);
  mStartPositionW = node().position();
  mEndPositionW = Aim();
  mTotalTime = Vec3::distance(mStartPositionW, mEndPositionW) / m_HorizontalSpeed;
  mStartTime = Clock::now();
  mEndPositionLRel =
      QELCamera::instance()->node().directionToLocal(mEndPositionW - mStartPositionW);
  if (m_AdditionalBulletHeight <= 0) {
    Log::error("The value of property 'm_AdditionalBulletHeight' must be above zero: {}",
               node().path());
    // Keeps onStep from flying a node that has been given back. Leaving here also keeps a height
    // of 0 out of the division below.
    mHitted = true;
    return GiveBack();
  }
  mHeight = std::max(mEndPositionLRel.y, 0.0f) + m_AdditionalBulletHeight;
  // Makes the curve end at the target's height. With an end 3 up and 1 added, the height is 4 and
  // the bend 0.5; at t = 1 below is -0.5, and 4 * (1 - 0.25) gives 3.
  mBend = std::sqrt(std::max(0.0f, 1 - mEndPositionLRel.y / mHeight));
  Begin();
}

Vec3 ArcShootEffect::Aim() const { return mTarget->node().position(); }

void ArcShootEffect::onStep() {
  if (!mHitted && mOwner) Fly(static_cast<float>(Clock::now() - mStartTime));
}

// The end is taken as it was aimed at: whom it hits must not depend on where the camera stands.
void ArcShootEffect::Fly(float seconds) {
  const float t = mTotalTime > 0 ? num::clamp(seconds / mTotalTime, 0.0f, 1.0f) : 1;
  const float below = 1 - t * (mBend + 1);
  const Vec3 seen{mEndPositionLRel.x * t, mHeight * (1 - below * below), mEndPositionLRel.z * t};
  const Vec3 before = node().position();
  const Vec3 place = t < 1 ? mStartPositionW + QELCamera::instance()->node().directionToWorld(seen)
                           : mEndPositionW;
  node().position(place);
  Turn(place - before);
  if (t >= 1) Arrive();
}

DESCRIBE(ProjectileShootEffectV2, ArcShootEffect) {}

// Is seen on its way at once.
void ProjectileShootEffectV2::Begin() {
  ArcShootEffect::Begin();
  // A flight of 0.01 seconds or less arrives here, still inside Shoot.
  Fly(0.01f);
}

void ProjectileShootEffectV2::Turn(Vec3 motion) {
  // Too short a motion gives no usable direction, so the old heading stays.
  const Vec3 up = motion.lengthSquared() > 0.00001f ? motion : node().forward();
  node().rotation(Quat::look(QELCamera::s_VectorBack(), up) * sPlaneSelfRotation());
}
