#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct BanConf {
  DESCRIBED(BanConf)
};

struct BanConfManager : Conf::BaseConf<BanConfManager> {
  DESCRIBED(BanConfManager)
};

}  // namespace Conf
