/*
 * Declares UISpriteAnimationEx as a described Component outside any namespace.
 */
#pragma once

#include "engine/object/Component.h"

class UISpriteAnimationEx : public Component {
 public:
  DESCRIBED(UISpriteAnimationEx)
};
