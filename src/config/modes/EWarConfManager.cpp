#include "config/modes/EWarConfManager.h"

namespace Conf {

DESCRIBE(EWarConfManager, Conf::AConf) {}

DESCRIBE(EWarConfManager::PermissionConf) {}

DESCRIBE(EWarConfManager::WarConf) {}

DESCRIBE(EWarConfManager_EWarUnionConf) {}

}  // namespace Conf
