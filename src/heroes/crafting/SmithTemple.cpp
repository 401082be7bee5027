#include "heroes/crafting/SmithTemple.h"

namespace QuvUI {

DESCRIBE(SmithTemple, QELBuilding) {}

}  // namespace QuvUI
