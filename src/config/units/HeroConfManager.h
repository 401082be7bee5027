#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct HeroConfManager : Conf::BaseConf<HeroConfManager> {
  DESCRIBED(HeroConfManager)
};

struct HeroFollowRestrictionConf {
  DESCRIBED(HeroFollowRestrictionConf)
};

struct RestrictionConf {
  DESCRIBED(RestrictionConf)
};

struct SlotConf {
  DESCRIBED(SlotConf)
};

}  // namespace Conf
