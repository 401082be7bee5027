#include "shop/catalogue/ItemShopGift.h"

DESCRIBE(ShopItemDatabase_ItemShopGift, ShopItemDatabase_ItemBase) {}

DESCRIBE(ShopItemDatabase_ItemShopAttachment, ShopItemDatabase_ItemShopGift) {}

DESCRIBE(ShopItemDatabase_ItemShopGift_CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}
