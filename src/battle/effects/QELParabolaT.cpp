/*
 * Describes two component kinds, QelTitanShoot on top of QELParabolaT, which lists two speeds and
 * a hit effect as its parts.
 */
#include "battle/effects/QELParabolaT.h"

namespace QuvUI {

DESCRIBE(QELParabolaT, Component) {
  PARTS(bulletSpeedX, bulletSpeedY);
  PARTS(hitEffect);
}

void QELParabolaT::Shoot(QELObject* /*owner*/, Vec3 /*startPos*/, Vec3 /*tgtPos*/) { NOT_BUILT(); }

void QELParabolaT::onStep() { NOT_BUILT(); }

void QELParabolaT::Hit() { NOT_BUILT(); }

DESCRIBE(QelTitanShoot, QELParabolaT) {}

bool QelTitanShoot::CallDamageDelegate() { NOT_BUILT(); }

}  // namespace QuvUI
