#include "config/units/MagicBaseConf.h"

namespace Conf {

DESCRIBE(LightingPos) {}

DESCRIBE(MagicBaseConf) {}

DESCRIBE(MagEarthquakeConf, MagicBaseConf) {}

DESCRIBE(MagicUpgradeConf) {}

DESCRIBE(MagEarthquakeUpgradeConf, MagicUpgradeConf) {}

DESCRIBE(MagFrozeConf, MagicBaseConf) {}

DESCRIBE(MagFrozeUpgradeConf, MagicUpgradeConf) {}

DESCRIBE(MagHealConf, MagicBaseConf) {}

DESCRIBE(MagHealUpgradeConf, MagicUpgradeConf) {}

DESCRIBE(MagJumpConf, MagicBaseConf) {}

DESCRIBE(MagJumpUpgradeConf, MagicUpgradeConf) {}

DESCRIBE(MagLightingConf, MagicBaseConf) {}

DESCRIBE(MagLightingUpgradeConf, MagicUpgradeConf) {}

DESCRIBE(MagRageConf, MagicBaseConf) {}

DESCRIBE(MagRageUpgradeConf, MagicUpgradeConf) {}

DESCRIBE(OffPosition) {}

}  // namespace Conf
