#include "battle/effects/QELParabolaShoot.h"

namespace QuvUI {

DESCRIBE(QELParabolaShoot, Component) {}

}  // namespace QuvUI
