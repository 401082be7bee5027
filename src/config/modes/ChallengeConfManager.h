#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ChallengeConfManager : Conf::BaseConf<ChallengeConfManager> {
  struct ChallengeConf {
    DESCRIBED(ChallengeConf)
  };
  struct GemConfig {
    DESCRIBED(GemConfig)
  };
  struct TaxConfig {
    DESCRIBED(TaxConfig)
  };
  DESCRIBED(ChallengeConfManager)
};

}  // namespace Conf
