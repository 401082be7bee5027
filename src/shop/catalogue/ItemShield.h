#pragma once

#include "shop/catalogue/ItemBase.h"
#include "ui/GemPromptBox.h"

struct ShopItemDatabase_ItemShield_CConfirmUseDiamond;

struct ShopItemDatabase_ItemShield : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_ItemShield_CConfirmUseDiamond;
  DESCRIBED(ShopItemDatabase_ItemShield)
};

struct ShopItemDatabase_ItemShield_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(ShopItemDatabase_ItemShield_CConfirmUseDiamond)
};
