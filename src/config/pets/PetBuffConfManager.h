#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct PetBuffConfManager : Conf::BaseConf<PetBuffConfManager> {
  DESCRIBED(PetBuffConfManager)
};

}  // namespace Conf
