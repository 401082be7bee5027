#include "config/shop/IAPConfManager.h"

namespace Conf {

DESCRIBE(IAPConfManager, Conf::AConf) {}

DESCRIBE(IAPConfManager::StoreConf) {}

}  // namespace Conf
