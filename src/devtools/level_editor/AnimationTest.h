#pragma once

#include "engine/object/Component.h"

class AnimationTest : public Component {
 public:
  DESCRIBED(AnimationTest)
};
