#include "tutorial/AchievementPreData.h"

DESCRIBE(AchievementBasePreData) {}

DESCRIBE(AchievementDatabase) {}

DESCRIBE(AchievementPreData, DataAsset) {}
