#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct BuildingCountConf {
  DESCRIBED(BuildingCountConf)
};

struct BuildingLimitedConf {
  DESCRIBED(BuildingLimitedConf)
};

struct TownLimitedConfManager : Conf::BaseConf<TownLimitedConfManager> {
  DESCRIBED(TownLimitedConfManager)
};

}  // namespace Conf
