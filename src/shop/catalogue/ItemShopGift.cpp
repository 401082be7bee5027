#include "shop/catalogue/ItemShopGift.h"

DESCRIBE(ShopItemDatabase_ItemShopGift::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}

void ShopItemDatabase_ItemShopGift_CConfirmUseDiamond::Confirm() { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemShopGift, ShopItemDatabase_ItemBase) { FIELDS(mIcon, mPriceType); }

Ref<ShopItemCard> ShopItemDatabase_ItemShopGift::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool ShopItemDatabase_ItemShopGift::OnPurchase() { NOT_BUILT(); }

void ShopItemDatabase_ItemShopGift::buyItemShopGift(QELObjectID /*id*/) { NOT_BUILT(); }

void ShopItemDatabase_ItemShopGift::OnExchargeResReceived(const Value& /*argument*/) {
  NOT_BUILT();
}

DESCRIBE(ShopItemDatabase_ItemShopAttachment, ShopItemDatabase_ItemShopGift) {}

Ref<ShopItemCard> ShopItemDatabase_ItemShopAttachment::CreateCard(ShopItemCard* /*card*/) {
  NOT_BUILT();
}
