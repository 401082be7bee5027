#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ItemConfManager : Conf::BaseConf<ItemConfManager> {
  DESCRIBED(ItemConfManager)
};

}  // namespace Conf
