#include "inventory/Item.h"

namespace Inv {

DESCRIBE_ENUM(Item_CType) { MEMBERS(None, Moved, Placed); }

DESCRIBE(ISacrifice) {}

DESCRIBE(Item) {}

DESCRIBE(Item_Benefit) {}

}  // namespace Inv
