#include "config/shop/ShopItemConfManager.h"

namespace Conf {

DESCRIBE(ShopItemConfManager, Conf::AConf) {}

}  // namespace Conf
