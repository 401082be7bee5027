#pragma once

struct ShopItemDatabase_ItemBase {
  virtual ~ShopItemDatabase_ItemBase() = default;
  DESCRIBED(ShopItemDatabase_ItemBase)
};

struct ShopItemDatabase_ItemBuilding : ShopItemDatabase_ItemBase {
  DESCRIBED(ShopItemDatabase_ItemBuilding)
};
