#pragma once

#include "shop/catalogue/ItemBase.h"
#include "ui/GemPromptBox.h"

namespace Conf {

struct NewShopItemConfig : ShopItemDatabase_ItemBase {
  struct CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
    DESCRIBED(CConfirmUseDiamond)
  };
  DESCRIBED(NewShopItemConfig)
};

}  // namespace Conf
