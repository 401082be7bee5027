#pragma once

#include "config/buildings/BuildingConf.h"
#include "config/buildings/DefenceConf.h"

namespace Conf {

struct GuaridianEagleConf : BuildingConf {
  DESCRIBED(GuaridianEagleConf)
};

struct GuaridianEagleUpgradeConf : DefenceUpgradeConf {
  DESCRIBED(GuaridianEagleUpgradeConf)
};

struct HellTowerConf : BuildingConf {
  DESCRIBED(HellTowerConf)
};

struct HellTowerUpgradeConf : DefenceUpgradeConf {
  DESCRIBED(HellTowerUpgradeConf)
};

struct SlimeTowerConf : BuildingConf {
  DESCRIBED(SlimeTowerConf)
};

struct SlimeTowerUpgradeConf : DefenceUpgradeConf {
  DESCRIBED(SlimeTowerUpgradeConf)
};

}  // namespace Conf
