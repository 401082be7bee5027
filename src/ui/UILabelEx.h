/*
 * Declares UILabelEx and gives the class its description.
 */
#pragma once

#include "engine/object/Component.h"

class UILabelEx : public Component {
 public:
  DESCRIBED(UILabelEx)
};
