// Tries the daily gifts with made-up days.
#pragma once

#include "engine/object/Component.h"

class DailyGiftTest : public Component {
 public:
  int day = 0, interval = 0;

  void onStart() override;
  DESCRIBED(DailyGiftTest)
};
