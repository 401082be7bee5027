#include "config/units/HeroConfManager.h"

namespace Conf {

DESCRIBE(HeroConfManager, Conf::AConf) {}

DESCRIBE(HeroFollowRestrictionConf) {}

DESCRIBE(RestrictionConf) {}

DESCRIBE(SlotConf) {}

}  // namespace Conf
