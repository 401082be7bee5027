#pragma once

#include "engine/object/Component.h"

class DailyGiftChooser : public Component {
 public:
  DESCRIBED(DailyGiftChooser)
};
