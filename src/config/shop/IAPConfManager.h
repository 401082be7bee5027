#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct IAPConfManager : Conf::BaseConf<IAPConfManager> {
  struct StoreConf {
    DESCRIBED(StoreConf)
  };
  DESCRIBED(IAPConfManager)
};

}  // namespace Conf
