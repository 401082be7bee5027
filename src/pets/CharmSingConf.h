/*
 * Makes CharmSingConf a PetSkillConf, so base pointers can hold it.
 */
#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct CharmSingConf : PetSkillConf {
  DESCRIBED(CharmSingConf)
};

}  // namespace Conf
