#include "tutorial/QelTutorialAndAchievementUI.h"

namespace QelTut {

DESCRIBE(QelTutorialAndAchievementUI, Component) {}

DESCRIBE_ENUM(QelTutorialAndAchievementUI::TutTab) { MEMBERS(); }

}  // namespace QelTut
