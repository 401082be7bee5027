#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct CleavedSkyConf : PetSkillConf {
  DESCRIBED(CleavedSkyConf)
};

struct WorryConf : PetSkillConf {
  DESCRIBED(WorryConf)
};

}  // namespace Conf
