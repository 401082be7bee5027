#pragma once

#include "engine/object/Component.h"

namespace QelTut {

class QelTutorialAndAchievementUI : public Component {
 public:
  enum class TutTab : int {};
  DESCRIBED(QelTutorialAndAchievementUI)
};

}  // namespace QelTut
