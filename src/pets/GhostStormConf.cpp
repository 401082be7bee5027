#include "pets/GhostStormConf.h"

namespace Conf {

DESCRIBE(GhostStormConf, PetSkillConf) {}

DESCRIBE(GhostStormSecConf, PetSkillConf) {}

}  // namespace Conf
