#pragma once

#include "shop/window/ShopItemCard.h"

class ShopItemCard_Treasure : public ShopItemCard {
 public:
  DESCRIBED(ShopItemCard_Treasure)
};
