#include "battle/effects/FallBombShootEffect.h"

DESCRIBE(FallBombShootEffect, QELShootEffectBase) { PARTS(FallBombWeight); }

void FallBombShootEffect::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void FallBombShootEffect::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void FallBombShootEffect::onStep() { NOT_BUILT(); }

void FallBombShootEffect::Launch() { NOT_BUILT(); }

DESCRIBE(FallObjectEffect, Component) {}

void FallObjectEffect::PlayFallObjectEffect() { NOT_BUILT(); }
