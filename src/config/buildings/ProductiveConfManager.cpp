#include "config/buildings/ProductiveConfManager.h"

namespace Conf {

DESCRIBE(AccelerateConf) {}

DESCRIBE(CostConf) {}

DESCRIBE(ProductiveConfManager, Conf::AConf) {}

DESCRIBE(ProductiveIdAttribute) {}

}  // namespace Conf
