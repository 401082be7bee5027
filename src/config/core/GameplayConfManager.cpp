#include "config/core/GameplayConfManager.h"

namespace Conf {

DESCRIBE(GameplayConfManager, Conf::AConf) {}

DESCRIBE(GameplayConfManager::AdjustInReplayConf) {}

DESCRIBE(GameplayConfManager::BaiduData) {}

DESCRIBE(GameplayConfManager::DataCfg) {}

DESCRIBE(GameplayConfManager::EmpireLimitedData) {}

DESCRIBE(GameplayConfManager::FixedBattleConf) {}

DESCRIBE(GameplayConfManager::GameCfg) {}

DESCRIBE(GameplayConfManager_BuildAccTimeConf) {}

DESCRIBE(GameplayConfManager_NoRollback) {}

DESCRIBE(GameplayConfManager_NormalConfig) {}

DESCRIBE(GameplayConfManager_SwitchBranch) {}

}  // namespace Conf
