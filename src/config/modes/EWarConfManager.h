#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct EWarConfManager_EWarUnionConf;

struct EWarConfManager : Conf::BaseConf<EWarConfManager> {
  using EWarUnionConf = EWarConfManager_EWarUnionConf;
  struct PermissionConf {
    DESCRIBED(PermissionConf)
  };
  struct WarConf {
    DESCRIBED(WarConf)
  };
  DESCRIBED(EWarConfManager)
};

struct EWarConfManager_EWarUnionConf {
  DESCRIBED(EWarConfManager_EWarUnionConf)
};

}  // namespace Conf
