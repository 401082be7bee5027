/*
 * Declares the menu component, which derives straight from Component.
 */
#pragma once

#include "engine/object/Component.h"

class MenuScrollView : public Component {
 public:
  DESCRIBED(MenuScrollView)
};
