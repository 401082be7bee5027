#include "battle/effects/QELShootEffectBase.h"

DESCRIBE(QELShootEffectBase, Component) { PARTS(shootAudio, hitAudio, shootEffect, hitEffect); }

void QELShootEffectBase::Shoot(QELObject* /*owner*/) { NOT_BUILT(); }

void QELShootEffectBase::Shoot(QELObject* /*owner*/, QELObject* /*target*/) { NOT_BUILT(); }

void QELShootEffectBase::Hit() { NOT_BUILT(); }
