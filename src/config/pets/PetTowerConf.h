#pragma once

#include "config/buildings/BuildingConf.h"
#include "config/buildings/DefenceConf.h"

namespace Conf {

struct PetTowerConf : BuildingConf {
  DESCRIBED(PetTowerConf)
};

struct PetTowerUpgradeConf : DefenceUpgradeConf {
  DESCRIBED(PetTowerUpgradeConf)
};

}  // namespace Conf
