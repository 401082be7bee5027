#pragma once

#include "engine/object/Component.h"

class LotteryGiftChooser : public Component {
 public:
  DESCRIBED(LotteryGiftChooser)
};
