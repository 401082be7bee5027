#include "shop/window/ShopItemCard_Other.h"

DESCRIBE(ShopItemCard_Other, ShopItemCard) {}
