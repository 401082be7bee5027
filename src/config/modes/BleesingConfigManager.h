#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct BleesingConfigManager_BlessingVipData;

struct BleesingConfigManager : Conf::BaseConf<BleesingConfigManager> {
  using BlessingVipData = BleesingConfigManager_BlessingVipData;
  struct CnfBlessing {
    DESCRIBED(CnfBlessing)
  };
  DESCRIBED(BleesingConfigManager)
};

struct BleesingConfigManager_BlessingVipData {
  DESCRIBED(BleesingConfigManager_BlessingVipData)
};

}  // namespace Conf
