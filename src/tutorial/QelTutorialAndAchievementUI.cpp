/*
 * Shows one window with two tabs and fills the page whose tab gets checked. Open connects the tabs
 * to OnTabStateChanged only if no window was live before, then activates the node. Close merely
 * deactivates it, so the window and its connections remain for the next Open.
 */
#include "tutorial/QelTutorialAndAchievementUI.h"

#include "engine/object/Node.h"
#include "tutorial/QelAchievementUI.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/QelTutorialSkeletonUI.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/windows/OpenScreen.h"

namespace QelTut {

DESCRIBE(QelTutorialAndAchievementUI, Component) {
  PARTS(ckGroups, mTutorialUI, mAchievementUI);
  HANDLERS(OnCloseClick, OnTabStateChanged);
}

DESCRIBE_ENUM(QelTutorialAndAchievementUI::TutTab) { MEMBERS(Tutorial, Achievement); }

QelTutorialAndAchievementUI* QelTutorialAndAchievementUI::sInstance() {
  return *live<QelTutorialAndAchievementUI>;
}

QelTutorialAndAchievementUI* QelTutorialAndAchievementUI::Open(Node* tRoot) {
  // Has to be read before openScreen, after which a window is live in either case.
  const bool isNew = !*live<QelTutorialAndAchievementUI>;
  const Ref<QelTutorialAndAchievementUI> window =
      openScreen<QelTutorialAndAchievementUI>("", cResName, tRoot);
  for (const Ref<UICheckboxEx>& tab : window->ckGroups) {
    if (isNew)
      tab->onStateChanged = {window.get(), &QelTutorialAndAchievementUI::OnTabStateChanged};
  }
  window->node().active(true);
  return window;
}

void QelTutorialAndAchievementUI::Close() {
  if (*live<QelTutorialAndAchievementUI>)
    (*live<QelTutorialAndAchievementUI>)->node().active(false);
}

void QelTutorialAndAchievementUI::OpenTutorial() { ckGroups.at(0)->IsChecked(true); }

void QelTutorialAndAchievementUI::OpenAchievements() { OpenTutorial(); }

void QelTutorialAndAchievementUI::OnTabStateChanged(UICheckboxEx* ck) {
  // A tab that loses its check reports too, and must not fill its page.
  if (!ck->IsChecked()) return;
  // The position in ckGroups is the TutTab value, so the order of that list matters: 0 is the
  // missions, and any other position leads to the achievements.
  const auto tab = TutTab(std::ranges::find(ckGroups, Ref<UICheckboxEx>(ck)) - ckGroups.begin());
  tab == TutTab::Tutorial ? GotoTutorial() : GotoAchievement();
}

void QelTutorialAndAchievementUI::GotoTutorial() {
  mTutorialUI->SetData(QelTutorialManager::Instance()->Data());
}

void QelTutorialAndAchievementUI::GotoAchievement() { mAchievementUI->SetAchievementCards(); }

}  // namespace QelTut
