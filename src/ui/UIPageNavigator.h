/*
 * Declares UIPageNavigator as a component with its own description.
 */
#pragma once

#include "engine/object/Component.h"

class UIPageNavigator : public Component {
 public:
  DESCRIBED(UIPageNavigator)
};
