#include "inventory/ResItem.h"

namespace Inv {

DESCRIBE(CodeInfo) {}

DESCRIBE(ResItem) {}

DESCRIBE(ServerConvertItemData) {}

}  // namespace Inv
