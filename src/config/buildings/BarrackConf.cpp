/*
 * Describes the rows of these kinds, both for the kind and for its levels. Each description names
 * its base, so the shared columns come from there and only what a kind adds is listed here.
 */
#include "config/buildings/BarrackConf.h"

namespace Conf {

DESCRIBE(BarrackUpgradeConf, BuildingUpgradeConf) { FIELDS(unitProduction); }

DESCRIBE(BarrackConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(DarkOilUpgradeConf, BuildingUpgradeConf) { FIELDS(unitProduction); }

DESCRIBE(DarkOilConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(MilitaryCampUpgradeConf, BuildingUpgradeConf) { FIELDS(housingSpace); }

DESCRIBE(MilitaryCampConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(AlchemyUpgradeConf, BuildingUpgradeConf) { FIELDS(housingSpace); }

DESCRIBE(AlchemyConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(LaboratoryConf, BuildingConf) { FIELDS(upgradeData); }

DESCRIBE(ShrineConf, BuildingConf) { FIELDS(upgradeData); }

}  // namespace Conf
