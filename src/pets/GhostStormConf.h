#pragma once

#include "pets/PetSkillConf.h"

namespace Conf {

struct GhostStormConf : PetSkillConf {
  DESCRIBED(GhostStormConf)
};

struct GhostStormSecConf : PetSkillConf {
  DESCRIBED(GhostStormSecConf)
};

}  // namespace Conf
