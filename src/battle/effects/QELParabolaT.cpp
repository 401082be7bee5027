#include "battle/effects/QELParabolaT.h"

namespace QuvUI {

DESCRIBE(QELParabolaT, Component) {}

DESCRIBE(QelTitanShoot, QELParabolaT) {}

}  // namespace QuvUI
