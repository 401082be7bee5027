#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

struct CollectorConf : BuildingConf {
  DESCRIBED(CollectorConf)
};

struct CollectorUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(CollectorUpgradeConf)
};

struct StorageConf : BuildingConf {
  DESCRIBED(StorageConf)
};

struct StorageUpgradeConf : BuildingUpgradeConf {
  DESCRIBED(StorageUpgradeConf)
};

struct VaultConf : BuildingConf {
  DESCRIBED(VaultConf)
};

struct VaultpgradeConf : BuildingUpgradeConf {
  DESCRIBED(VaultpgradeConf)
};

}  // namespace Conf
