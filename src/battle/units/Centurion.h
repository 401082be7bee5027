#pragma once

#include "battle/units/Hero.h"

class Centurion : public Hero {
 public:
  DESCRIBED(Centurion)
};

class Zhangfei : public Hero {
 public:
  DESCRIBED(Zhangfei)
};
