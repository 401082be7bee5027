#pragma once

#include "shop/window/ShopItemCard.h"

struct ShopItemCard_Building_DecorationLimitedConf;

class ShopItemCard_Building : public ShopItemCard {
 public:
  using DecorationLimitedConf = ShopItemCard_Building_DecorationLimitedConf;
  DESCRIBED(ShopItemCard_Building)
};

struct ShopItemCard_Building_DecorationLimitedConf {
  DESCRIBED(ShopItemCard_Building_DecorationLimitedConf)
};
