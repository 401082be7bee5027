#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

struct DefenceConf : BuildingConf {
  DESCRIBED(DefenceConf)
};

struct DefenceUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(DefenceUpgradeConf)
};

}  // namespace Conf
