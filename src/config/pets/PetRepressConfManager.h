#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct AttackExtraConf {
  DESCRIBED(AttackExtraConf)
};

struct AttackExtraUpConf {
  DESCRIBED(AttackExtraUpConf)
};

struct PetRepressConfManager : Conf::BaseConf<PetRepressConfManager> {
  DESCRIBED(PetRepressConfManager)
};

}  // namespace Conf
