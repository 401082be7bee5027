#include "shop/catalogue/HeroShopGift.h"

DESCRIBE(ShopItemDatabase_HeroShopGift, ShopItemDatabase_ItemBase) {}

DESCRIBE(ShopItemDatabase_HeroShopGift_CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}
