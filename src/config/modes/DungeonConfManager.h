#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct DungeonConfManager : Conf::BaseConf<DungeonConfManager> {
  DESCRIBED(DungeonConfManager)
};

}  // namespace Conf
