#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ShopItemConfManager : Conf::BaseConf<ShopItemConfManager> {
  DESCRIBED(ShopItemConfManager)
};

}  // namespace Conf
