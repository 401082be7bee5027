#include "config/items/ItemLimitedConfManager.h"

namespace Conf {

DESCRIBE(ItemLimitedConfManager, Conf::AConf) {}

}  // namespace Conf
