#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct HeroPropPlusConf {
  DESCRIBED(HeroPropPlusConf)
};

struct UnrealConfManager : Conf::BaseConf<UnrealConfManager> {
  DESCRIBED(UnrealConfManager)
};

}  // namespace Conf
