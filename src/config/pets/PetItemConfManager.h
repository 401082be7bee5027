#pragma once

#include "config/core/AConf.h"
#include "config/core/BaseConf.h"

namespace Conf {

struct PetItemConfManager : Conf::BaseConf<PetItemConfManager>, IParseServerEx {
  DESCRIBED(PetItemConfManager)
};

}  // namespace Conf
