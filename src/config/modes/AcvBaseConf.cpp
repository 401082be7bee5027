#include "config/modes/AcvBaseConf.h"

namespace Conf {

DESCRIBE_ENUM(AcvSk) { MEMBERS(None, Achievement, RecAchievement, Guide); }

DESCRIBE(AcvBaseConf, ATutConf) {}

DESCRIBE(AchievementConf, AcvBaseConf) {}

DESCRIBE(RecAchievementConf, AcvBaseConf) {}

}  // namespace Conf
