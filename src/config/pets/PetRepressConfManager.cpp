#include "config/pets/PetRepressConfManager.h"

namespace Conf {

DESCRIBE(AttackExtraConf) {}

DESCRIBE(AttackExtraUpConf) {}

DESCRIBE(PetRepressConfManager, Conf::AConf) {}

}  // namespace Conf
