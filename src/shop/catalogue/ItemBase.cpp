#include "shop/catalogue/ItemBase.h"

DESCRIBE(ShopItemDatabase_ItemBase) {}

DESCRIBE(ShopItemDatabase_ItemBuilding, ShopItemDatabase_ItemBase) {}
