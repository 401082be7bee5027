#include "battle/effects/QELParabolaShoot.h"

namespace QuvUI {

DESCRIBE(QELParabolaShoot, Component) {
  PARTS(bulletSpeed, bulletHeight);
  PARTS(hitEffect);
}

Ref<QELParabolaShoot> QELParabolaShoot::NewResInst(const std::string& /*rname*/) { NOT_BUILT(); }

Ref<QELParabolaShoot> QELParabolaShoot::NewResInst(const std::string& /*rname*/, Node* /*tRoot*/,
                                                   Vec3 /*startPos*/) {
  NOT_BUILT();
}

void QELParabolaShoot::Shoot(QELObject* /*owner*/, Vec3 /*startPos*/, Vec3 /*tgtPos*/) {
  NOT_BUILT();
}

void QELParabolaShoot::onStep() { NOT_BUILT(); }

void QELParabolaShoot::Hit() { NOT_BUILT(); }

}  // namespace QuvUI
