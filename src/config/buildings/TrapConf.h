#pragma once

#include "config/buildings/DefenceConf.h"

namespace Conf {

struct TrapConf : DefenceConf {
  DESCRIBED(TrapConf)
};

struct PowerSpringConf : TrapConf {
  DESCRIBED(PowerSpringConf)
};

struct TrapTimeConf : TrapConf {
  DESCRIBED(TrapTimeConf)
};

struct PowerSpringTimeConf : TrapTimeConf {
  DESCRIBED(PowerSpringTimeConf)
};

}  // namespace Conf
