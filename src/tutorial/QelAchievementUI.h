#pragma once

#include "engine/object/Component.h"

namespace QelTut {

class QelAchievementUI : public Component {
 public:
  enum class AckSk : int {};
  DESCRIBED(QelAchievementUI)
};

}  // namespace QelTut
