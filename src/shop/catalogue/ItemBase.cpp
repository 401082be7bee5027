#include "shop/catalogue/ItemBase.h"

DESCRIBE(ShopItemDatabase_ItemBase) {}

Ref<ShopItemCard> ShopItemDatabase_ItemBase::CreateCard(ShopItemCard* /*pfb*/, Node* /*parent*/,
                                                        ScrollPanel* /*panel*/) {
  NOT_BUILT();
}

DESCRIBE(ShopItemDatabase_ItemBuilding, ShopItemDatabase_ItemBase) {}

std::shared_ptr<ShopItemDatabase_ItemBuilding> ShopItemDatabase_ItemBuilding::NewDecoration(
    QELObjectID /*id*/) {
  NOT_BUILT();
}

Ref<ShopItemCard> ShopItemDatabase_ItemBuilding::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool ShopItemDatabase_ItemBuilding::OnPurchase() { NOT_BUILT(); }
