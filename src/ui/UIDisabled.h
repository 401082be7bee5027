/*
 * Declares UIDisabled and UIDisabled2, which button classes can build on.
 */
#pragma once

#include "engine/object/Component.h"

class UIDisabled : public Component {
 public:
  DESCRIBED(UIDisabled)
};

class UIDisabled2 : public Component {
 public:
  DESCRIBED(UIDisabled2)
};
