/*
 * Declares TabControl and ToggleController, two components that do not inherit from each other.
 */
#pragma once

#include "engine/object/Component.h"

class TabControl : public Component {
 public:
  DESCRIBED(TabControl)
};

class ToggleController : public Component {
 public:
  DESCRIBED(ToggleController)
};
