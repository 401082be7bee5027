#include "pets/MirrorOfDummyConf.h"

namespace Conf {

DESCRIBE(MirrorOfDummyConf, PetSkillConf) {}

}  // namespace Conf
