#include "pets/ForgetFogConf.h"

namespace Conf {

DESCRIBE(ForgetFogConf, PetSkillConf) {}

}  // namespace Conf
