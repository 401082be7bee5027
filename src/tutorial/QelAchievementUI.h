// The list of achievements in the window of the missions.
#pragma once

#include "engine/object/Component.h"

class AchievementCardUI;

namespace QelTut {

class QelAchievementUI : public Component {
 public:
  Ref<AchievementCardUI> pfbCard;  // inside a grid, and that inside a scroll panel

  void SetAchievementCards();  // makes them, or sorts and fills them anew

  void onFrame() override;

 private:
  void SortCards();

  std::vector<Ref<AchievementCardUI>> mCards;
  DESCRIBED(QelAchievementUI)
};

}  // namespace QelTut
