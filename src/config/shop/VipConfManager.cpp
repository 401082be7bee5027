#include "config/shop/VipConfManager.h"

namespace Conf {

DESCRIBE(VipConfManager, Conf::AConf) {}

}  // namespace Conf
