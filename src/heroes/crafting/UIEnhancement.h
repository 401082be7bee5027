#pragma once

#include "engine/object/Component.h"

class UIEnhancement : public Component {
 public:
  DESCRIBED(UIEnhancement)
};
