#include "config/pets/PetMoshenConf.h"

namespace Conf {

DESCRIBE(PetMoshenConf) {}

DESCRIBE(PetMoshenUpConf) {}

}  // namespace Conf
