#pragma once

#include "shop/window/ShopItemCard.h"

class ShopItemCard_Other : public ShopItemCard {
 public:
  DESCRIBED(ShopItemCard_Other)
};
