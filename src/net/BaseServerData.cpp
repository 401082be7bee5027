#include "net/BaseServerData.h"

namespace QuvData {

DESCRIBE(BaseServerData) {}

}  // namespace QuvData

namespace Sns {

DESCRIBE(BaseServerData) {}

}  // namespace Sns
