#include "config/buildings/BuildingConfManager.h"

namespace Conf {

DESCRIBE(BuildingConfManager, Conf::AConf) {}

}  // namespace Conf
