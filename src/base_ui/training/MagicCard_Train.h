#pragma once

#include "engine/object/Component.h"

enum class UnavailableReason : int { None = 0, NoSpace = 1, LevelLimited = 2 };

class MagicCard_Train : public Component {
 public:
  DESCRIBED(MagicCard_Train)
};
