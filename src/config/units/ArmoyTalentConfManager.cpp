#include "config/units/ArmoyTalentConfManager.h"

namespace Conf {

DESCRIBE(ArmoyTalentConfManager, Conf::AConf) {}

DESCRIBE(GeninusFactorConf) {}

DESCRIBE(GeninusFactorUpgradeConf) {}

}  // namespace Conf
