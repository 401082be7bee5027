#include "config/pets/PetSkillRestrictConf.h"

namespace Conf {

DESCRIBE(PetSkillRestrictConf) {}

}  // namespace Conf
