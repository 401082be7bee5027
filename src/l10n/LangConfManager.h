#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct LangConfManager : Conf::BaseConf<LangConfManager> {
  DESCRIBED(LangConfManager)
};

}  // namespace Conf
