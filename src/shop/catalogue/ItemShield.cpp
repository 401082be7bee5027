#include "shop/catalogue/ItemShield.h"

DESCRIBE(ShopItemDatabase_ItemShield, ShopItemDatabase_ItemBase) {}

DESCRIBE(ShopItemDatabase_ItemShield_CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}
