#include "inventory/SmithData.h"

namespace Inv {

DESCRIBE(BattleSmithData) {}

DESCRIBE(SmithData) {}

DESCRIBE(SmithLevel) {}

}  // namespace Inv
