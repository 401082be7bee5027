#include "config/buildings/CollectorConf.h"

namespace Conf {

DESCRIBE(CollectorConf, BuildingConf) {}

DESCRIBE(CollectorUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(StorageConf, BuildingConf) {}

DESCRIBE(StorageUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(VaultConf, BuildingConf) {}

DESCRIBE(VaultpgradeConf, BuildingUpgradeConf) {}

}  // namespace Conf
