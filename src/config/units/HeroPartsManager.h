#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct HeroCompoundOldConf {
  DESCRIBED(HeroCompoundOldConf)
};

struct HeroPartsManager : Conf::BaseConf<HeroPartsManager> {
  DESCRIBED(HeroPartsManager)
};

}  // namespace Conf
