#include "config/units/HeroItemConfManager.h"

namespace Conf {

DESCRIBE(HeroCompoundConf) {}

DESCRIBE(HeroItemConfManager, Conf::AConf) {}

DESCRIBE(HeroSoulConf, ItemConfig) {}

DESCRIBE(HeroStarConf) {}

DESCRIBE(HeroStarUpConf) {}

}  // namespace Conf
