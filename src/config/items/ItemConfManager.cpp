#include "config/items/ItemConfManager.h"

namespace Conf {

DESCRIBE(ItemConfManager, Conf::AConf) {}

}  // namespace Conf
