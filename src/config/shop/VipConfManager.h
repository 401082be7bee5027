#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct VipConfManager : Conf::BaseConf<VipConfManager> {
  DESCRIBED(VipConfManager)
};

}  // namespace Conf
