#pragma once

#include "shop/catalogue/ItemBase.h"

namespace Conf {

struct ExchangeGiftConf : ShopItemDatabase_ItemBase {
  DESCRIBED(ExchangeGiftConf)
};

}  // namespace Conf
