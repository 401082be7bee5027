/*
 * Declares the ladder button's controller as a plain Component.
 */
#pragma once

#include "engine/object/Component.h"

class UILadderController : public Component {
 public:
  DESCRIBED(UILadderController)
};
