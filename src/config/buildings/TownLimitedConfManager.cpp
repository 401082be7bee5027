#include "config/buildings/TownLimitedConfManager.h"

namespace Conf {

DESCRIBE(BuildingCountConf) {}

DESCRIBE(BuildingLimitedConf) {}

DESCRIBE(TownLimitedConfManager, Conf::AConf) {}

}  // namespace Conf
