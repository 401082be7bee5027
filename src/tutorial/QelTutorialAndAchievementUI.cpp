#include "tutorial/QelTutorialAndAchievementUI.h"

#include "engine/object/Node.h"
#include "tutorial/QelAchievementUI.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/QelTutorialSkeletonUI.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelTut {

DESCRIBE(QelTutorialAndAchievementUI, Component) {
  PARTS(ckGroups, mTutorialUI, mAchievementUI);
  HANDLERS(OnCloseClick, OnTabStateChanged);
}

DESCRIBE_ENUM(QelTutorialAndAchievementUI::TutTab) { MEMBERS(Tutorial, Achievement); }

static Static<Ref<QelTutorialAndAchievementUI>> missionWindow;

QelTutorialAndAchievementUI* QelTutorialAndAchievementUI::sInstance() { return *missionWindow; }

QelTutorialAndAchievementUI* QelTutorialAndAchievementUI::Open(Node* tRoot) {
  if (!*missionWindow) {
    *missionWindow = QuvUIUtility::OpenResUI<QelTutorialAndAchievementUI>(tRoot, cResName);
    for (const Ref<UICheckboxEx>& tab : (*missionWindow)->ckGroups) {
      tab->onStateChanged = {missionWindow->get(), &QelTutorialAndAchievementUI::OnTabStateChanged};
    }
  }
  (*missionWindow)->node().active(true);
  return *missionWindow;
}

void QelTutorialAndAchievementUI::Close() {
  if (*missionWindow) (*missionWindow)->node().active(false);
}

void QelTutorialAndAchievementUI::OpenTutorial() { ckGroups.at(0)->IsChecked(true); }

void QelTutorialAndAchievementUI::OpenAchievements() { ckGroups.at(0)->IsChecked(true); }

void QelTutorialAndAchievementUI::OnTabStateChanged(UICheckboxEx* ck) {
  if (!ck->IsChecked()) return;
  const auto tab = TutTab(std::ranges::find(ckGroups, Ref<UICheckboxEx>(ck)) - ckGroups.begin());
  tab == TutTab::Tutorial ? GotoTutorial() : GotoAchievement();
}

void QelTutorialAndAchievementUI::GotoTutorial() {
  mTutorialUI->SetData(QelTutorialManager::Instance()->Data());
}

void QelTutorialAndAchievementUI::GotoAchievement() { mAchievementUI->SetAchievementCards(); }

}  // namespace QelTut
