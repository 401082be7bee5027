#include "config/buildings/BuildingConf.h"

namespace Conf {

DESCRIBE(BuildingConf) {}

DESCRIBE(BuildingUpgradeConf) {}

}  // namespace Conf
