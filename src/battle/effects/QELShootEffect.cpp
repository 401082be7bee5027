/*
 * Describes a shot kind on top of QELShootEffectBase, with four values of its own as parts and a
 * FramesOnSteps mark on the class.
 */
#include "battle/effects/QELShootEffect.h"

DESCRIBE(QELShootEffect, QELShootEffectBase) {
  PARTS(m_Gravity, mCurrVPos, mTargVPos, mSpeedH);
  CLASS_MARK(FramesOnSteps{});
}

void QELShootEffect::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void QELShootEffect::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void QELShootEffect::onStart() { NOT_BUILT(); }

void QELShootEffect::onFrame() { NOT_BUILT(); }

void QELShootEffect::ShootAt(Vec3 /*vBegin*/, Vec3 /*vEnd*/, Vec3 /*vSpeed*/) { NOT_BUILT(); }
