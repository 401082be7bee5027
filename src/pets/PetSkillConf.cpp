#include "pets/PetSkillConf.h"

namespace Conf {

DESCRIBE(PetSkillConf, ISerialConf) {}

}  // namespace Conf
