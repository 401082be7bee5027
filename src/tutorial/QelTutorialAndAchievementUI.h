// The window of the missions, with a tab for them and one for the achievements.
#pragma once

#include "engine/object/Component.h"

class UICheckboxEx;

namespace QelTut {

class QelAchievementUI;
class QelTutorialUI;

class QelTutorialAndAchievementUI : public Component {
 public:
  enum class TutTab : int { Tutorial = 0, Achievement = 1 };

  std::vector<Ref<UICheckboxEx>> ckGroups;  // by TutTab
  Ref<QelTutorialUI> mTutorialUI;
  Ref<QelAchievementUI> mAchievementUI;

  static QelTutorialAndAchievementUI* sInstance();
  static QelTutorialAndAchievementUI* Open(Node* tRoot);
  static void Close();

  void OpenTutorial();
  void OpenAchievements();
  void OnCloseClick() { Close(); }
  void OnTabStateChanged(UICheckboxEx* ck);

 private:
  static constexpr const char* cResName = "QelTutorialAndAchievementUI";

  void GotoTutorial();
  void GotoAchievement();
  DESCRIBED(QelTutorialAndAchievementUI)
};

}  // namespace QelTut
