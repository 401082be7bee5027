// Buildings that make or store resources.
#pragma once

#include "config/buildings/BuildingConf.h"

namespace Conf {

struct CollectorUpgradeConf : BuildingUpgradeConf {
  int resourcePerHour = 0;
  int resourceMax = 0;        // what it holds until it is collected
  int resourceIconLimit = 0;  // from here on it asks to be collected
  DESCRIBED(CollectorUpgradeConf)
};

struct CollectorConf : BuildingConf {
  float scale = 1;  // of the production that is shown
  Resource collectResource = RESOURCE_Cash;
  LevelsFrom0<CollectorUpgradeConf> upgradeData;
  DESCRIBED(CollectorConf)
};

struct StorageUpgradeConf : BuildingUpgradeConf {
  int maxStored = 0;
  DESCRIBED(StorageUpgradeConf)
};

struct StorageConf : BuildingConf {
  Resource storageResource = RESOURCE_Cash;
  LevelsFrom0<StorageUpgradeConf> upgradeData;
  DESCRIBED(StorageConf)
};

struct VaultpgradeConf : BuildingUpgradeConf {
  int maxStored = 0;
  DESCRIBED(VaultpgradeConf)
};

struct VaultConf : BuildingConf {
  Resource storageResource = RESOURCE_Food;
  float returnRate = 0;
  LevelsFrom0<VaultpgradeConf> upgradeData;
  DESCRIBED(VaultConf)
};

}  // namespace Conf
