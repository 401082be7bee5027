#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct CnfCustomIAP {
  DESCRIBED(CnfCustomIAP)
};

struct CnfIAPManager : Conf::BaseConf<CnfIAPManager> {
  DESCRIBED(CnfIAPManager)
};

}  // namespace Conf
