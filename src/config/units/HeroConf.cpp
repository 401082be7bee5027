#include "config/units/HeroConf.h"

namespace Conf {

DESCRIBE(HeroConf) {}

DESCRIBE(HeroUpgradeConf) {}

}  // namespace Conf
