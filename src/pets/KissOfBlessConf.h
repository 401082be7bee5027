/*
 * Makes KissOfBlessConf a PetSkillConf, usable through that base type.
 */
#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct KissOfBlessConf : PetSkillConf {
  DESCRIBED(KissOfBlessConf)
};

}  // namespace Conf
