#include "game/QELAchievementData.h"

DESCRIBE(QELAchievementData) {}

DESCRIBE(QELAchievementPredefinedData) {}

DESCRIBE(QELAchievementPredefinedData::Reward) {}
