#include "shop/catalogue/ItemTreasure.h"

DESCRIBE(ShopItemDatabase_CExchangeConfirmUsedGem, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(ShopItemDatabase_ItemTreasure, ShopItemDatabase_ItemBase) {}

DESCRIBE(ShopItemDatabase_ItemTreasure_CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(ShopItemDatabase_ItemTreasure_CPurchaseDiamond, QELIABOperate_IRequest) {}

DESCRIBE(ShopItemDatabase_ItemTreasure_CPurchaseRedPacket, QELIABOperate_IRequest) {}

DESCRIBE(ShopItemDatabase_ItemTreasureCooldown, ShopItemDatabase_ItemTreasure) {}

DESCRIBE(ShopItemDatabase_ItemTreasureFill, ShopItemDatabase_ItemTreasure) {}

DESCRIBE(ShopItemDatabase_ItemTreasureOnce, ShopItemDatabase_ItemTreasure) {}

DESCRIBE(ShopItemDatabase_ItemTreasurePer, ShopItemDatabase_ItemTreasure) {}
