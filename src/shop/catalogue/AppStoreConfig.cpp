#include "shop/catalogue/AppStoreConfig.h"

namespace Conf {

DESCRIBE(AppStoreConfig, ShopItemDatabase_ItemBase) {}

}  // namespace Conf
