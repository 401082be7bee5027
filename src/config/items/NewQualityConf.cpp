#include "config/items/NewQualityConf.h"

namespace Conf {

DESCRIBE_ENUM(EnhanceType) { MEMBERS(normal, artifact); }

DESCRIBE(NewEnhanceRate) {}

DESCRIBE(NewQualityConf) {}

DESCRIBE(NewQualityUpgradeConf) {}

}  // namespace Conf
