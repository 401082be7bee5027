#include "config/units/HeroPartsConf.h"

namespace Conf {

DESCRIBE(HeroPartsConf, ItemConfig) {}

}  // namespace Conf
