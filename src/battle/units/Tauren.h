#pragma once

#include "battle/units/Army.h"

class Tauren : public Army {
 public:
  DESCRIBED(Tauren)
};
