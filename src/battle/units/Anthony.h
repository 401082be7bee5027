#pragma once

#include "battle/units/Hero.h"

class Anthony : public Hero {
 public:
  DESCRIBED(Anthony)
};

class Mercenary : public Hero {
 public:
  DESCRIBED(Mercenary)
};
