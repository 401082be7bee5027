#include "config/pets/PetConfManager.h"

namespace Conf {

DESCRIBE(PetConfManager, Conf::AConf) {}

}  // namespace Conf
