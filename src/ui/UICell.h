/*
 * Declares UICell as a component with its own description.
 */
#pragma once

#include "engine/object/Component.h"

class UICell : public Component {
 public:
  DESCRIBED(UICell)
};
