#pragma once

#include "engine/object/Component.h"

class VipButton : public Component {
 public:
  DESCRIBED(VipButton)
};
