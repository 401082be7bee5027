#pragma once

#include "config/modes/ATutConf.h"

namespace Conf {

enum class AcvSk : int { None = 0, Achievement = 1, RecAchievement = 2, Guide = 3 };

struct AcvBaseConf : ATutConf {
  DESCRIBED(AcvBaseConf)
};

struct AchievementConf : AcvBaseConf {
  DESCRIBED(AchievementConf)
};

struct RecAchievementConf : AcvBaseConf {
  DESCRIBED(RecAchievementConf)
};

}  // namespace Conf
