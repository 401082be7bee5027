#include "pets/RangeDataManager.h"

namespace Conf {

DESCRIBE(RangeDataConf) {}

DESCRIBE(RangeDataManager) {}

DESCRIBE(RangeIdConf) {}

}  // namespace Conf
