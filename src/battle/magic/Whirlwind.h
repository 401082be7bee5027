#pragma once

#include "battle/magic/QELSkill.h"

class Whirlwind : public QELSkill {
 public:
  DESCRIBED(Whirlwind)
};

class Whirlwind_01 : public QELSkill {
 public:
  DESCRIBED(Whirlwind_01)
};

class Whirlwind_02 : public QELSkill {
 public:
  DESCRIBED(Whirlwind_02)
};
