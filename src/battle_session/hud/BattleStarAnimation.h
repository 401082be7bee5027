#pragma once

#include "engine/object/Component.h"

class BattleStarAnimation : public Component {
 public:
  DESCRIBED(BattleStarAnimation)
};
