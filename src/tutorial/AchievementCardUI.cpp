#include "tutorial/AchievementCardUI.h"

DESCRIBE(AchievementCardUI, InboxCardUI) {}

DESCRIBE(AchievementCardUI::Reward) {}

DESCRIBE(AchievementRewardCardUI, Component) {}

DESCRIBE(AchievementStarAnimation, Component) {}
