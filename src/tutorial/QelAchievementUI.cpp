#include "tutorial/QelAchievementUI.h"

namespace QelTut {

DESCRIBE(QelAchievementUI, Component) { PARTS(pfbCard); }

void QelAchievementUI::SetAchievementCards() { NOT_BUILT(); }

void QelAchievementUI::onFrame() { NOT_BUILT(); }

void QelAchievementUI::onDestroy() { NOT_BUILT(); }

void QelAchievementUI::InitAchievements() { NOT_BUILT(); }

void QelAchievementUI::SortCards() { NOT_BUILT(); }

void QelAchievementUI::RefreshCards() { NOT_BUILT(); }

}  // namespace QelTut
