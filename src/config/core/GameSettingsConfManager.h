#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct GameSettingsConfManager : Conf::BaseConf<GameSettingsConfManager> {
  struct DataCfg {
    DESCRIBED(DataCfg)
  };
  struct SwitchBranch {
    DESCRIBED(SwitchBranch)
  };
  DESCRIBED(GameSettingsConfManager)
};

}  // namespace Conf
