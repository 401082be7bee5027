#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct AchievementConfManager : Conf::BaseConf<AchievementConfManager> {
  DESCRIBED(AchievementConfManager)
};

}  // namespace Conf
