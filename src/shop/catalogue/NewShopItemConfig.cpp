#include "shop/catalogue/NewShopItemConfig.h"

namespace Conf {

DESCRIBE(NewShopItemConfig, ShopItemDatabase_ItemBase) {}

DESCRIBE(NewShopItemConfig::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}

}  // namespace Conf
