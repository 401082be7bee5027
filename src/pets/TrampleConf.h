#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct TrampleConf : PetSkillConf {
  DESCRIBED(TrampleConf)
};

struct TrampleSecConf : PetSkillConf {
  DESCRIBED(TrampleSecConf)
};

}  // namespace Conf
