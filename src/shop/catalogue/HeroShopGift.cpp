/*
 * Describes the hero gift and its diamond prompt to the type system, with the gift's cost, icon,
 * price type and hero as fields.
 */
#include "shop/catalogue/HeroShopGift.h"

// The nested name is an alias of the struct whose Confirm follows.
DESCRIBE(ShopItemDatabase_HeroShopGift::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}

void ShopItemDatabase_HeroShopGift_CConfirmUseDiamond::Confirm() { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_HeroShopGift, ShopItemDatabase_ItemBase) {
  FIELDS(mDiamondCost, mIcon, mPriceType, mHeroID);
}

Ref<ShopItemCard> ShopItemDatabase_HeroShopGift::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool ShopItemDatabase_HeroShopGift::OnPurchase() { NOT_BUILT(); }

void ShopItemDatabase_HeroShopGift::buyItemShopGift(QELObjectID /*id*/) { NOT_BUILT(); }

void ShopItemDatabase_HeroShopGift::OnExchargeResReceived(const Value& /*argument*/) {
  NOT_BUILT();
}
