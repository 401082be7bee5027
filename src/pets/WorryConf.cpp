#include "pets/WorryConf.h"

namespace Conf {

DESCRIBE(CleavedSkyConf, PetSkillConf) {}

DESCRIBE(WorryConf, PetSkillConf) {}

}  // namespace Conf
