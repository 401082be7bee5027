#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct PetConfManager : Conf::BaseConf<PetConfManager> {
  DESCRIBED(PetConfManager)
};

}  // namespace Conf
