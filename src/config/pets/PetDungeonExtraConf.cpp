#include "config/pets/PetDungeonExtraConf.h"

namespace Conf {

DESCRIBE(PetDungeonExtraConf) {}

}  // namespace Conf
