#pragma once

#include "shop/catalogue/ItemBase.h"
#include "ui/GemPromptBox.h"

struct ShopItemDatabase_ItemShopGift_CConfirmUseDiamond;

struct ShopItemDatabase_ItemShopGift : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_ItemShopGift_CConfirmUseDiamond;
  DESCRIBED(ShopItemDatabase_ItemShopGift)
};

struct ShopItemDatabase_ItemShopAttachment : ShopItemDatabase_ItemShopGift {
  DESCRIBED(ShopItemDatabase_ItemShopAttachment)
};

struct ShopItemDatabase_ItemShopGift_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(ShopItemDatabase_ItemShopGift_CConfirmUseDiamond)
};
