#include "tutorial/PopupAchievementUI.h"

DESCRIBE(PopupAchievementUI, Component) {}

DESCRIBE_ENUM(PopupAchievementUI::Step) { MEMBERS(); }
