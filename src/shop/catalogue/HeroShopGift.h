#pragma once

#include "shop/catalogue/ItemBase.h"
#include "ui/GemPromptBox.h"

struct ShopItemDatabase_HeroShopGift_CConfirmUseDiamond;

struct ShopItemDatabase_HeroShopGift : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_HeroShopGift_CConfirmUseDiamond;
  DESCRIBED(ShopItemDatabase_HeroShopGift)
};

struct ShopItemDatabase_HeroShopGift_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(ShopItemDatabase_HeroShopGift_CConfirmUseDiamond)
};
