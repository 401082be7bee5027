#include "config/buildings/BarrackConf.h"

namespace Conf {

DESCRIBE(AlchemyConf, BuildingConf) {}

DESCRIBE(AlchemyUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(BarrackConf, BuildingConf) {}

DESCRIBE(BarrackUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(DarkOilConf, BuildingConf) {}

DESCRIBE(DarkOilUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(LaboratoryConf, BuildingConf) {}

DESCRIBE(MilitaryCampConf, BuildingConf) {}

DESCRIBE(MilitaryCampUpgradeConf, BuildingUpgradeConf) {}

DESCRIBE(ShrineConf, BuildingConf) {}

}  // namespace Conf
