/*
 * Makes PopupTips a component and adds its description to the class.
 */
#pragma once

#include "engine/object/Component.h"

class PopupTips : public Component {
 public:
  DESCRIBED(PopupTips)
};
