// The list of achievements in the window of the missions.
#pragma once

#include "engine/object/Component.h"

class AchievementCardUI;
class IProcess;

namespace QelTut {

class QelAchievementUI : public Component {
 public:
  Ref<AchievementCardUI> pfbCard;  // inside a grid, and that inside a scroll panel

  void SetAchievementCards();  // makes them, or sorts and fills them anew

  void onFrame() override;
  void onDestroy() override;

 private:
  enum class AckSk : int { None = 0, Check = 1, Init = 2, Done = 3 };

  void InitAchievements();
  void SortCards();
  void RefreshCards();

  std::shared_ptr<IProcess> mDCCProcessCard;  // makes the later ones, frame by frame
  std::shared_ptr<std::vector<Ref<Component>>> mCards;
  AckSk mState = AckSk::None;
  DESCRIBED(QelAchievementUI)
};

}  // namespace QelTut
