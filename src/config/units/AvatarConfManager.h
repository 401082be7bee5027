#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct AvatarConfManager : Conf::BaseConf<AvatarConfManager> {
  DESCRIBED(AvatarConfManager)
};

struct TrainingTimeConf {
  DESCRIBED(TrainingTimeConf)
};

}  // namespace Conf
