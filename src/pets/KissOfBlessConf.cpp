#include "pets/KissOfBlessConf.h"

namespace Conf {

DESCRIBE(KissOfBlessConf, PetSkillConf) {}

}  // namespace Conf
