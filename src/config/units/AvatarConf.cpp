#include "config/units/AvatarConf.h"

namespace Conf {

DESCRIBE(AvatarConf) {}

DESCRIBE(AvatarUpgradeConfig) {}

}  // namespace Conf
