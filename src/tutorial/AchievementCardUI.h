#pragma once

#include "alliance/InboxCardUI.h"
#include "engine/object/Component.h"

class AchievementCardUI : public InboxCardUI {
 public:
  struct Reward {
    DESCRIBED(Reward)
  };
  DESCRIBED(AchievementCardUI)
};

class AchievementRewardCardUI : public Component {
 public:
  DESCRIBED(AchievementRewardCardUI)
};

class AchievementStarAnimation : public Component {
 public:
  DESCRIBED(AchievementStarAnimation)
};
