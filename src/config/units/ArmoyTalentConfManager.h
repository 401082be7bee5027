#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ArmoyTalentConfManager : Conf::BaseConf<ArmoyTalentConfManager> {
  DESCRIBED(ArmoyTalentConfManager)
};

struct GeninusFactorConf {
  DESCRIBED(GeninusFactorConf)
};

struct GeninusFactorUpgradeConf {
  DESCRIBED(GeninusFactorUpgradeConf)
};

}  // namespace Conf
