#pragma once

#include "config/core/BaseConf.h"
#include "inventory/ItemConfig.h"

namespace Conf {

struct HeroCompoundConf {
  DESCRIBED(HeroCompoundConf)
};

struct HeroItemConfManager : Conf::BaseConf<HeroItemConfManager> {
  DESCRIBED(HeroItemConfManager)
};

struct HeroSoulConf : ItemConfig {
  DESCRIBED(HeroSoulConf)
};

struct HeroStarConf {
  DESCRIBED(HeroStarConf)
};

struct HeroStarUpConf {
  DESCRIBED(HeroStarUpConf)
};

}  // namespace Conf
