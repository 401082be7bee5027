#include "config/core/GameSettingsConfManager.h"

namespace Conf {

DESCRIBE(GameSettingsConfManager, Conf::AConf) {}

DESCRIBE(GameSettingsConfManager::DataCfg) {}

DESCRIBE(GameSettingsConfManager::SwitchBranch) {}

}  // namespace Conf
