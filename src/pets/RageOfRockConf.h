#pragma once

#include "pets/APetSkillCmd.h"
#include "pets/PetSkillConf.h"

namespace Conf {

struct RageOfRockConf : PetSkillConf {
  DESCRIBED(RageOfRockConf)
};

}  // namespace Conf

namespace QelPet {

struct RageOfRockSkill : APetSkillCmd {
  DESCRIBED(RageOfRockSkill)
};

}  // namespace QelPet
