#pragma once

#include "inventory/ItemConfig.h"

namespace Conf {

struct HeroPartsConf : ItemConfig {
  DESCRIBED(HeroPartsConf)
};

}  // namespace Conf
