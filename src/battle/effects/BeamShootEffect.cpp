#include "battle/effects/BeamShootEffect.h"

DESCRIBE(BeamShootEffect, QELShootEffectBase) { PARTS(beamLength, duration, lineRenderer); }

void BeamShootEffect::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void BeamShootEffect::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void BeamShootEffect::onStep() { NOT_BUILT(); }

void BeamShootEffect::Launch() { NOT_BUILT(); }
