#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ItemLimitedConfManager : Conf::BaseConf<ItemLimitedConfManager> {
  DESCRIBED(ItemLimitedConfManager)
};

}  // namespace Conf
