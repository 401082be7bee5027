#include "heroes/crafting/SmithTemple.h"

namespace QuvUI {

DESCRIBE(SmithTemple, QELBuilding) {}

SmithTemple::OperateList SmithTemple::OperateCodes() { NOT_BUILT(); }

}  // namespace QuvUI
