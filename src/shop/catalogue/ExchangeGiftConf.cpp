#include "shop/catalogue/ExchangeGiftConf.h"

namespace Conf {

DESCRIBE(ExchangeGiftConf, ShopItemDatabase_ItemBase) {}

}  // namespace Conf
