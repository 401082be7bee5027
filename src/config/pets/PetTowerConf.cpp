#include "config/pets/PetTowerConf.h"

namespace Conf {

DESCRIBE(PetTowerConf, BuildingConf) {}

DESCRIBE(PetTowerUpgradeConf, DefenceUpgradeConf) {}

}  // namespace Conf
