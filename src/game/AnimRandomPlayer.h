/*
 * Declares AnimRandomPlayer, a Component that has its own type description.
 */
#pragma once

#include "engine/object/Component.h"

class AnimRandomPlayer : public Component {
 public:
  DESCRIBED(AnimRandomPlayer)
};
