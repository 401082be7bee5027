#include "shop/catalogue/ItemTreasure.h"

DESCRIBE(ShopItemDatabase_CExchangeConfirmUsedGem, GemPromptBox_IConfirmUseDiamond) {}

void ShopItemDatabase_CExchangeConfirmUsedGem::Confirm() { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemTreasure::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}

void ShopItemDatabase_ItemTreasure_CConfirmUseDiamond::Confirm() { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemTreasure::CPurchaseDiamond, QELIABOperate_IRequest) {
  FIELDS(mTreasure);
}

std::string ShopItemDatabase_ItemTreasure_CPurchaseDiamond::itemId() const { NOT_BUILT(); }

void ShopItemDatabase_ItemTreasure_CPurchaseDiamond::Done(bool /*success*/) { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemTreasure::CPurchaseRedPacket, QELIABOperate_IRequest) {
  FIELDS(mTreasure);
}

std::string ShopItemDatabase_ItemTreasure_CPurchaseRedPacket::itemId() const { NOT_BUILT(); }

void ShopItemDatabase_ItemTreasure_CPurchaseRedPacket::Done(bool /*success*/) { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemTreasure, ShopItemDatabase_ItemBase) {
  FIELDS(mIconName, mOrgSale, mNowSale);
}

ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure(
    QELObjectID /*id*/, const std::string& /*priceText*/, Resource /*income*/, int /*incomeCount*/,
    const std::string& /*icon*/, float /*fullPrice*/, float /*price*/) {
  NOT_BUILT();
}

ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure(
    QELObjectID /*id*/, Resource /*outgo*/, int /*outgoCount*/, Resource /*income*/,
    int /*incomeCount*/, const std::string& /*icon*/, float /*fullPrice*/, float /*price*/) {
  NOT_BUILT();
}

Ref<ShopItemCard> ShopItemDatabase_ItemTreasure::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool ShopItemDatabase_ItemTreasure::OnPurchase() { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemTreasureCooldown, ShopItemDatabase_ItemTreasure) {}

DESCRIBE(ShopItemDatabase_ItemTreasureFill, ShopItemDatabase_ItemTreasure) {}

Ref<ShopItemCard> ShopItemDatabase_ItemTreasureFill::CreateCard(ShopItemCard* /*card*/) {
  NOT_BUILT();
}

bool ShopItemDatabase_ItemTreasureFill::OnPurchase() { NOT_BUILT(); }

void ShopItemDatabase_ItemTreasureFill::UpdateResCount() { NOT_BUILT(); }

DESCRIBE(ShopItemDatabase_ItemTreasureOnce, ShopItemDatabase_ItemTreasure) {}

DESCRIBE(ShopItemDatabase_ItemTreasurePer, ShopItemDatabase_ItemTreasure) {
  FIELDS(mIncomePerValue);
}

Ref<ShopItemCard> ShopItemDatabase_ItemTreasurePer::CreateCard(ShopItemCard* /*card*/) {
  NOT_BUILT();
}

bool ShopItemDatabase_ItemTreasurePer::OnPurchase() { NOT_BUILT(); }

void ShopItemDatabase_ItemTreasurePer::UpdateResCount() { NOT_BUILT(); }
