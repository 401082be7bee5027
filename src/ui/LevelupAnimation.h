/*
 * Declares the component that plays the level-up animation.
 */
#pragma once

#include "engine/object/Component.h"

class LevelupAnimation : public Component {
 public:
  DESCRIBED(LevelupAnimation)
};
