#include "config/items/FashionConfManager.h"

namespace Conf {

DESCRIBE(FashionConf) {}

DESCRIBE(FashionConfManager, Conf::AConf) {}

DESCRIBE(FashionUpConf) {}

}  // namespace Conf
