#include "config/units/MagRepressConf.h"

namespace Conf {

DESCRIBE(MagRepressConf) {}

DESCRIBE(MagRepressUpgradeConf) {}

}  // namespace Conf
