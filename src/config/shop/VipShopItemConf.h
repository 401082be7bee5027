#pragma once

#include "shop/catalogue/NewShopItemConfig.h"

namespace Conf {

struct VipShopItemConf : NewShopItemConfig {
  DESCRIBED(VipShopItemConf)
};

}  // namespace Conf
