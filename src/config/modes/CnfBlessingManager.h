#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct CnfBlessing {
  DESCRIBED(CnfBlessing)
};

struct CnfBlessingCategory {
  DESCRIBED(CnfBlessingCategory)
};

struct CnfBlessingCategoryManager : Conf::BaseConf<CnfBlessingCategoryManager> {
  DESCRIBED(CnfBlessingCategoryManager)
};

struct CnfBlessingExp {
  DESCRIBED(CnfBlessingExp)
};

struct CnfBlessingExpManager : Conf::BaseConf<CnfBlessingExpManager> {
  DESCRIBED(CnfBlessingExpManager)
};

struct CnfBlessingManager : Conf::BaseConf<CnfBlessingManager> {
  DESCRIBED(CnfBlessingManager)
};

struct CnfBlessingPrice {
  DESCRIBED(CnfBlessingPrice)
};

struct CnfBlessingPriceManager : Conf::BaseConf<CnfBlessingPriceManager> {
  DESCRIBED(CnfBlessingPriceManager)
};

}  // namespace Conf
