#pragma once

#include "battle/units/Army.h"

class Angel : public Army {
 public:
  DESCRIBED(Angel)
};
