#pragma once

#include "engine/object/Component.h"

class GlobalTimerManager : public Component {
 public:
  DESCRIBED(GlobalTimerManager)
};
