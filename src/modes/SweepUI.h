/*
 * Declares the sweep UI as an engine Component.
 */
#pragma once

#include "engine/object/Component.h"

class SweepUI : public Component {
 public:
  DESCRIBED(SweepUI)
};
