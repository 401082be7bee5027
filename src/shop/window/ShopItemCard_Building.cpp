#include "shop/window/ShopItemCard_Building.h"

DESCRIBE(ShopItemCard_Building, ShopItemCard) {}

DESCRIBE(ShopItemCard_Building_DecorationLimitedConf) {}
