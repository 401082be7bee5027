#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct PetPvpAwardConf {
  DESCRIBED(PetPvpAwardConf)
};

struct PetPvpConfManager : Conf::BaseConf<PetPvpConfManager> {
  DESCRIBED(PetPvpConfManager)
};

}  // namespace Conf
