#include "config/buildings/HellTowerConf.h"

namespace Conf {

DESCRIBE(GuaridianEagleConf, BuildingConf) {}

DESCRIBE(GuaridianEagleUpgradeConf, DefenceUpgradeConf) {}

DESCRIBE(HellTowerConf, BuildingConf) {}

DESCRIBE(HellTowerUpgradeConf, DefenceUpgradeConf) {}

DESCRIBE(SlimeTowerConf, BuildingConf) {}

DESCRIBE(SlimeTowerUpgradeConf, DefenceUpgradeConf) {}

}  // namespace Conf
