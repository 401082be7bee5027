#pragma once

#include "battle/units/Hero.h"

class Athena : public Hero {
 public:
  DESCRIBED(Athena)
};

class Cleopatra : public Hero {
 public:
  DESCRIBED(Cleopatra)
};

class Crassus : public Hero {
 public:
  DESCRIBED(Crassus)
};

class Crixus : public Hero {
 public:
  DESCRIBED(Crixus)
};

class Xiaoqiao : public Hero {
 public:
  DESCRIBED(Xiaoqiao)
};
