#pragma once

#include "engine/object/Component.h"

class UILotteryRef : public Component {
 public:
  DESCRIBED(UILotteryRef)
};
