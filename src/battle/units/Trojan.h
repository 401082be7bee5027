#pragma once

#include "battle/units/Army.h"

class Trojan : public Army {
 public:
  DESCRIBED(Trojan)
};
