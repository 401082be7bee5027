/*
 * Declares AnimationEvents, a Component that has its own type description.
 */
#pragma once

#include "engine/object/Component.h"

class AnimationEvents : public Component {
 public:
  DESCRIBED(AnimationEvents)
};
