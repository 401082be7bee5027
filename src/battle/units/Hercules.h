#pragma once

#include "battle/units/Hero.h"

class Hercules : public Hero {
 public:
  enum class AtkMode : int {};
  DESCRIBED(Hercules)
};
