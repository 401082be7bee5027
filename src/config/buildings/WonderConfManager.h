#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct WonderConf {
  DESCRIBED(WonderConf)
};

struct WonderConfManager : Conf::BaseConf<WonderConfManager> {
  DESCRIBED(WonderConfManager)
};

struct WonderUpgradeConf {
  DESCRIBED(WonderUpgradeConf)
};

}  // namespace Conf
