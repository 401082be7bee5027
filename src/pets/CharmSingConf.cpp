#include "pets/CharmSingConf.h"

namespace Conf {

DESCRIBE(CharmSingConf, PetSkillConf) {}

}  // namespace Conf
