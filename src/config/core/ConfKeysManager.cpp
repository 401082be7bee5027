#include "config/core/ConfKeysManager.h"

namespace Conf {

DESCRIBE(ConfKeysManager, Conf::AConf) {}

DESCRIBE(KeyConfig) {}

}  // namespace Conf
