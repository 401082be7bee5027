#include "shop/catalogue/ShopItemDatabase.h"

DESCRIBE(ShopItemDatabase) {}
