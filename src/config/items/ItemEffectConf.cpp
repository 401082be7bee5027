#include "config/items/ItemEffectConf.h"

namespace Conf {

DESCRIBE(ItemEffectConf) {}

DESCRIBE(ItemEffectUpgradeConf) {}

}  // namespace Conf
