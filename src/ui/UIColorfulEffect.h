/*
 * Declares UIColorfulEffect and UIColorfulLabel, each with its own description.
 */
#pragma once

#include "engine/object/Component.h"

class UIColorfulEffect : public Component {
 public:
  DESCRIBED(UIColorfulEffect)
};

class UIColorfulLabel : public Component {
 public:
  DESCRIBED(UIColorfulLabel)
};
