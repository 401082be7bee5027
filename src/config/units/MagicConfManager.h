#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct MagicConfManager : Conf::BaseConf<MagicConfManager> {
  DESCRIBED(MagicConfManager)
};

}  // namespace Conf
