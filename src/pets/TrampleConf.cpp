#include "pets/TrampleConf.h"

namespace Conf {

DESCRIBE(TrampleConf, PetSkillConf) {}

DESCRIBE(TrampleSecConf, PetSkillConf) {}

}  // namespace Conf
