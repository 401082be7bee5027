#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct MirrorOfDummyConf : PetSkillConf {
  DESCRIBED(MirrorOfDummyConf)
};

}  // namespace Conf
