#pragma once

#include "engine/object/Component.h"

class ButtonEnableCD : public Component {
 public:
  DESCRIBED(ButtonEnableCD)
};
