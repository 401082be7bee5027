#include "config/buildings/DefenceConf.h"

namespace Conf {

DESCRIBE(DefenceConf, BuildingConf) {}

DESCRIBE(DefenceUpgradeConf, BuildingUpgradeConf) {}

}  // namespace Conf
