/*
 * Makes the Pandora key an ordinary shop item config type.
 */
#pragma once

#include "shop/catalogue/NewShopItemConfig.h"

namespace QelPet {

struct PandoraKeyConf : Conf::NewShopItemConfig {
  DESCRIBED(PandoraKeyConf)
};

}  // namespace QelPet
