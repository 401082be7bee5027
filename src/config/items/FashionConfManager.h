#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct FashionConf {
  DESCRIBED(FashionConf)
};

struct FashionConfManager : Conf::BaseConf<FashionConfManager> {
  DESCRIBED(FashionConfManager)
};

struct FashionUpConf {
  DESCRIBED(FashionUpConf)
};

}  // namespace Conf
