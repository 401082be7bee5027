#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct SkinConfManager : Conf::BaseConf<SkinConfManager> {
  DESCRIBED(SkinConfManager)
};

}  // namespace Conf
