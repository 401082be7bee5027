#include "config/pets/PetStageConf.h"

namespace Conf {

DESCRIBE(PetStageConf) {}

}  // namespace Conf
