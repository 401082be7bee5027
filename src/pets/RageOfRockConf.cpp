#include "pets/RageOfRockConf.h"

namespace Conf {

DESCRIBE(RageOfRockConf, PetSkillConf) {}

}  // namespace Conf

namespace QelPet {

DESCRIBE(RageOfRockSkill, APetSkillCmd) {}

}  // namespace QelPet
