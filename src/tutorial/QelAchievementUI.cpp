#include "tutorial/QelAchievementUI.h"

namespace QelTut {

DESCRIBE(QelAchievementUI, Component) {}

DESCRIBE_ENUM(QelAchievementUI::AckSk) { MEMBERS(); }

}  // namespace QelTut
