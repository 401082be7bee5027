#include "base/QelTombstone.h"

namespace QuvUI {

DESCRIBE(QelTombstone, QELBuilding) {}

}  // namespace QuvUI
