#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct AccelerateConf {
  DESCRIBED(AccelerateConf)
};

struct CostConf {
  DESCRIBED(CostConf)
};

struct ProductiveConfManager : Conf::BaseConf<ProductiveConfManager> {
  DESCRIBED(ProductiveConfManager)
};

struct ProductiveIdAttribute {
  DESCRIBED(ProductiveIdAttribute)
};

}  // namespace Conf
