#include "config/modes/BleesingConfigManager.h"

namespace Conf {

DESCRIBE(BleesingConfigManager, Conf::AConf) {}

DESCRIBE(BleesingConfigManager::CnfBlessing) {}

DESCRIBE(BleesingConfigManager_BlessingVipData) {}

}  // namespace Conf
