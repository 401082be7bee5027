#pragma once

#include "config/pets/PetDungeonConf.h"

namespace Conf {

struct PetRaidConf : PetDungeonConf {
  DESCRIBED(PetRaidConf)
};

}  // namespace Conf
