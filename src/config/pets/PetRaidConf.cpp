#include "config/pets/PetRaidConf.h"

namespace Conf {

DESCRIBE(PetRaidConf, PetDungeonConf) {}

}  // namespace Conf
