/*
 * Describes the rows of buildings that make or store resources. The kind's row names the resource,
 * and its level rows hold the amounts that grow with the building.
 */
#include "config/buildings/CollectorConf.h"

namespace Conf {

DESCRIBE(CollectorUpgradeConf, BuildingUpgradeConf) {
  FIELDS(resourcePerHour, resourceMax, resourceIconLimit);
}

DESCRIBE(CollectorConf, BuildingConf) { FIELDS(scale, collectResource, upgradeData); }

DESCRIBE(StorageUpgradeConf, BuildingUpgradeConf) { FIELDS(maxStored); }

DESCRIBE(StorageConf, BuildingConf) { FIELDS(storageResource, upgradeData); }

DESCRIBE(VaultpgradeConf, BuildingUpgradeConf) { FIELDS(maxStored); }

DESCRIBE(VaultConf, BuildingConf) { FIELDS(storageResource, returnRate, upgradeData); }

}  // namespace Conf
