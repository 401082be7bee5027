/*
 * Keeps a beam on its target while a countdown runs, then lands the hit. Launch shows the start
 * and impact effects at once; onStep redraws the line toward the target's present place.
 */
#include "battle/effects/BeamShootEffect.h"

#include "battle/defences/HellTower.h"
#include "battle/effects/EffectManager.h"
#include "engine/draw/Line.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(BeamShootEffect, QELShootEffectBase) { PARTS(beamLength, duration, lineRenderer); }

void BeamShootEffect::Shoot(QELObject* owner) { Shoot(owner, owner->target()); }

void BeamShootEffect::Shoot(QELObject* owner, QELObject* target) {
  QELShootEffectBase::Shoot(owner, target);
  Launch();
}

void BeamShootEffect::Launch() {
  mDuration = duration;
  sEffectT = ShowShootEffect();
  const bool burns = dynamic_cast<const HellTower*>(mOwner.get());
  EffectManager::instance()->HitEffect(mTarget->node().position(),
                                       burns ? BID_HellTower : BID_JupiterStatue);
  if (lineRenderer) lineRenderer->points = {{}, {}};
}

void BeamShootEffect::onStep() {
  if (mHitted || !mOwner) return;
  // Tested before the countdown, so a target destroyed in the last moment is not hit any more.
  if (!mTarget || mTarget->State() == STATE_Destroy) return GiveBack();
  if (mDuration <= 0) return Hit();
  const Vec3 from = node().position(), way = mTarget->node().position() - from;
  if (sEffectT) sEffectT->position(from);
  mDuration -= Clock::stepTime();
  if (!lineRenderer) return;
  // Ends at the target or at beamLength, whichever is nearer: at a distance of 8 a length of 5
  // draws 5, and the infinite default draws all 8.
  lineRenderer->points = {from, from + way.unit() * std::min(way.length(), beamLength)};
}
