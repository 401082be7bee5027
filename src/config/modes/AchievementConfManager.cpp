#include "config/modes/AchievementConfManager.h"

namespace Conf {

DESCRIBE(AchievementConfManager, Conf::AConf) {}

}  // namespace Conf
