/*
 * Moves a shot over the ground at an even speed while gravity bends its height. Shoot stores the
 * two ground points, onStart derives the rising speed from them, so it has to come later, and
 * onFrame advances both parts until the shot is near enough to hit.
 */
#include "unmade/battle/effects/QELShootEffect.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/objects/QELObject.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(QELShootEffect, QELShootEffectBase) {
  PARTS(m_Gravity, mCurrVPos, mTargVPos, mSpeedH);
  CLASS_MARK(FramesOnSteps{});
}

void QELShootEffect::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

void QELShootEffect::Shoot(QELObject* owner, QELObject* target) {
  QELShootEffectBase::Shoot(owner, target);
  ShootAt(node().position(), target->node().position());
}

void QELShootEffect::ShootAt(Vec3 begin, Vec3 end) {
  // Only x and z are taken; the heights are those in mCurrVPos and mTargVPos.
  mCurrHPos = {begin.x, begin.z};
  mTargHPos = {end.x, end.z};
  mTime = Clock::now();
}

// Later flights of the same shot rise as fast as its first one.
void QELShootEffect::onStart() {
  mTime = Clock::now();
  const float flight = (mTargHPos - mCurrHPos).length() / mSpeedH;
  // Solves the fall for its starting speed. At equal heights, 10 units at speed 5 take 2 seconds,
  // and gravity 5 needs 2 * 5 * 0.5 = 5 upwards. Without any distance it stays 0.
  mSpeedV = flight > 0 ? (mTargVPos - mCurrVPos) / flight + flight * m_Gravity * 0.5f : 0;
}

void QELShootEffect::onFrame() {
  if (mHitted || !mOwner) return;
  constexpr float near = 0.03f;
  const Vec2 way = mTargHPos - mCurrHPos;
  const float left = way.length(), seconds = Clock::frameTime();
  // Only the distance over the ground counts. Returning here also keeps the division by left away
  // from zero.
  if (left <= near) return Hit();
  mCurrHPos += way * (std::min(seconds * mSpeedH, left) / left);  // a fast one must not overshoot
  const float flown = static_cast<float>(Clock::now() - mTime);
  mCurrVPos += seconds * (mSpeedV - m_Gravity * flown);
  node().position({mCurrHPos.x, mCurrVPos, mCurrHPos.y});
}
