#include "config/pets/PetBuffConfManager.h"

namespace Conf {

DESCRIBE(PetBuffConfManager, Conf::AConf) {}

}  // namespace Conf
