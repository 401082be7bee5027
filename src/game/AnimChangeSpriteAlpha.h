/*
 * Declares a component marked for its DESCRIBE entry.
 */
#pragma once

#include "engine/object/Component.h"

class AnimChangeSpriteAlpha : public Component {
 public:
  DESCRIBED(AnimChangeSpriteAlpha)
};
