#include "shop/window/ShopItemCard_Treasure.h"

DESCRIBE(ShopItemCard_Treasure, ShopItemCard) {}
