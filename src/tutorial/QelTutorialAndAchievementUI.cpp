#include "tutorial/QelTutorialAndAchievementUI.h"

namespace QelTut {

DESCRIBE(QelTutorialAndAchievementUI, Component) {
  PARTS(ckGroups, mTutorialUI, mAchievementUI);
  HANDLERS(OnCloseClick, OnTabStateChanged);
}

QelTutorialAndAchievementUI* QelTutorialAndAchievementUI::sInstance() { NOT_BUILT(); }

QelTutorialAndAchievementUI* QelTutorialAndAchievementUI::Open(Node* /*tRoot*/) { NOT_BUILT(); }

void QelTutorialAndAchievementUI::Close() { NOT_BUILT(); }

void QelTutorialAndAchievementUI::OpenTutorial() { NOT_BUILT(); }

void QelTutorialAndAchievementUI::OpenAchievements() { NOT_BUILT(); }

void QelTutorialAndAchievementUI::OnTabStateChanged(UICheckboxEx* /*ck*/) { NOT_BUILT(); }

void QelTutorialAndAchievementUI::onDestroy() { NOT_BUILT(); }

void QelTutorialAndAchievementUI::GotoTutorial() { NOT_BUILT(); }

void QelTutorialAndAchievementUI::GotoAchievement() { NOT_BUILT(); }

DESCRIBE_ENUM(QelTutorialAndAchievementUI::TutTab) { MEMBERS(Tutorial, Achievement); }

}  // namespace QelTut
