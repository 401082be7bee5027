// Hits everybody around the hero again and again for a while, with values of its own.
#pragma once

#include "battle/magic/Whirlwind.h"

class Whirlwind_02 : public LastingWhirlwind {
 public:
  static constexpr QELSkillID type = QELSkillID::Whirlwind_02;

 protected:
  QELSkillID kind() const override { return type; }
  DESCRIBED(Whirlwind_02)
};
