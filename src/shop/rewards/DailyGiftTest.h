#pragma once

#include "engine/object/Component.h"

class DailyGiftTest : public Component {
 public:
  DESCRIBED(DailyGiftTest)
};
