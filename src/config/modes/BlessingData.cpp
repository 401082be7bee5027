#include "config/modes/BlessingData.h"

namespace Conf {

DESCRIBE(BlessingCategoryData) {}

DESCRIBE(BlessingData) {}

DESCRIBE(BlessingExpData) {}

DESCRIBE(GodData) {}

}  // namespace Conf
