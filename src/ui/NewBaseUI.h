/*
 * Declares the base that panels such as PopTipPanel build on.
 */
#pragma once

#include "engine/object/Component.h"

class NewBaseUI : public Component {
 public:
  DESCRIBED(NewBaseUI)
};
