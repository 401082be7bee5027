#include "config/buildings/RobResourceLimitConfManager.h"

namespace Conf {

DESCRIBE_ENUM(RobSk) { MEMBERS(); }

DESCRIBE(RobBaseConf) {}

DESCRIBE(PercentConf, RobBaseConf) {}

DESCRIBE(RobResourceConf, RobBaseConf) {}

DESCRIBE(RobResourceLimitConfManager, Conf::AConf) {}

DESCRIBE(WorldBattleLimitConf, RobBaseConf) {}

}  // namespace Conf
