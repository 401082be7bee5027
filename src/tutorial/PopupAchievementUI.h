#pragma once

#include "engine/object/Component.h"

class PopupAchievementUI : public Component {
 public:
  enum class Step : int {};
  DESCRIBED(PopupAchievementUI)
};
