#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct BuildingConfManager : Conf::BaseConf<BuildingConfManager> {
  DESCRIBED(BuildingConfManager)
};

}  // namespace Conf
