#include "shop/catalogue/ItemShield.h"

DESCRIBE(ShopItemDatabase_ItemShield::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}

void ShopItemDatabase_ItemShield_CConfirmUseDiamond::Confirm() { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemShield, ShopItemDatabase_ItemBase) { FIELDS(mIcon); }

Ref<ShopItemCard> ShopItemDatabase_ItemShield::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool ShopItemDatabase_ItemShield::OnPurchase() { NOT_BUILT(); }
