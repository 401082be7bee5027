#include "config/shop/VipShopItemConf.h"

namespace Conf {

DESCRIBE(VipShopItemConf, NewShopItemConfig) {}

}  // namespace Conf
