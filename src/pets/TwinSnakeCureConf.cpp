#include "pets/TwinSnakeCureConf.h"

namespace Conf {

DESCRIBE(CureOfRainConf, PetSkillConf) {}

DESCRIBE(TwinSnakeCureConf, PetSkillConf) {}

}  // namespace Conf
