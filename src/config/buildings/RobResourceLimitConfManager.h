#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

enum class RobSk : int {};

struct RobBaseConf {
  virtual ~RobBaseConf() = default;
  DESCRIBED(RobBaseConf)
};

struct PercentConf : RobBaseConf {
  DESCRIBED(PercentConf)
};

struct RobResourceConf : RobBaseConf {
  DESCRIBED(RobResourceConf)
};

struct RobResourceLimitConfManager : Conf::BaseConf<RobResourceLimitConfManager> {
  DESCRIBED(RobResourceLimitConfManager)
};

struct WorldBattleLimitConf : RobBaseConf {
  DESCRIBED(WorldBattleLimitConf)
};

}  // namespace Conf
