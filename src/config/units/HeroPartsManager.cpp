#include "config/units/HeroPartsManager.h"

namespace Conf {

DESCRIBE(HeroCompoundOldConf) {}

DESCRIBE(HeroPartsManager, Conf::AConf) {}

}  // namespace Conf
