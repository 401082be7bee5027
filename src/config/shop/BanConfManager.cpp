#include "config/shop/BanConfManager.h"

namespace Conf {

DESCRIBE(BanConf) {}

DESCRIBE(BanConfManager, Conf::AConf) {}

}  // namespace Conf
