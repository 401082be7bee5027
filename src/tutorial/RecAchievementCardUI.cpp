#include "tutorial/RecAchievementCardUI.h"

DESCRIBE(RecAchievementCardUI, InboxCardUI) {}
