#pragma once

#include "shop/catalogue/ItemBase.h"

namespace Conf {

struct AppStoreConfig : ShopItemDatabase_ItemBase {
  DESCRIBED(AppStoreConfig)
};

}  // namespace Conf
