#include "config/pets/PetPvpConfManager.h"

namespace Conf {

DESCRIBE(PetPvpAwardConf) {}

DESCRIBE(PetPvpConfManager, Conf::AConf) {}

}  // namespace Conf
