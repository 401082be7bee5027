#pragma once

#include "engine/object/Component.h"

class UIRewardCode : public Component {
 public:
  DESCRIBED(UIRewardCode)
};
