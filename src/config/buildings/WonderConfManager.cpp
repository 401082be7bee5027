#include "config/buildings/WonderConfManager.h"

namespace Conf {

DESCRIBE(WonderConf) {}

DESCRIBE(WonderConfManager, Conf::AConf) {}

DESCRIBE(WonderUpgradeConf) {}

}  // namespace Conf
