#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct GameplayConfManager_BuildAccTimeConf;
struct GameplayConfManager_NoRollback;
struct GameplayConfManager_NormalConfig;
struct GameplayConfManager_SwitchBranch;

struct GameplayConfManager : Conf::BaseConf<GameplayConfManager> {
  struct AdjustInReplayConf {
    DESCRIBED(AdjustInReplayConf)
  };
  struct BaiduData {
    DESCRIBED(BaiduData)
  };
  using BuildAccTimeConf = GameplayConfManager_BuildAccTimeConf;
  struct DataCfg {
    DESCRIBED(DataCfg)
  };
  struct EmpireLimitedData {
    DESCRIBED(EmpireLimitedData)
  };
  struct FixedBattleConf {
    DESCRIBED(FixedBattleConf)
  };
  struct GameCfg {
    DESCRIBED(GameCfg)
  };
  using NoRollback = GameplayConfManager_NoRollback;
  using NormalConfig = GameplayConfManager_NormalConfig;
  using SwitchBranch = GameplayConfManager_SwitchBranch;
  DESCRIBED(GameplayConfManager)
};

struct GameplayConfManager_BuildAccTimeConf {
  DESCRIBED(GameplayConfManager_BuildAccTimeConf)
};

struct GameplayConfManager_NoRollback {
  DESCRIBED(GameplayConfManager_NoRollback)
};

struct GameplayConfManager_NormalConfig {
  DESCRIBED(GameplayConfManager_NormalConfig)
};

struct GameplayConfManager_SwitchBranch {
  DESCRIBED(GameplayConfManager_SwitchBranch)
};

}  // namespace Conf
