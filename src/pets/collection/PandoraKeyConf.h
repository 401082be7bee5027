// A row of the shop that sells keys for the lucky draw of pets.
#pragma once

#include "shop/catalogue/NewShopItemConfig.h"

namespace QelPet {

struct PandoraKeyConf : Conf::NewShopItemConfig {
  int town_limit = 0;
  int vip_level = 0;
  DESCRIBED(PandoraKeyConf)
};

}  // namespace QelPet
