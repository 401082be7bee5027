#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ConfKeysManager : Conf::BaseConf<ConfKeysManager> {
  DESCRIBED(ConfKeysManager)
};

struct KeyConfig {
  DESCRIBED(KeyConfig)
};

}  // namespace Conf
