/*
 * Declares the two cure skill configurations as siblings under PetSkillConf.
 */
#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct CureOfRainConf : PetSkillConf {
  DESCRIBED(CureOfRainConf)
};

struct TwinSnakeCureConf : PetSkillConf {
  DESCRIBED(TwinSnakeCureConf)
};

}  // namespace Conf
