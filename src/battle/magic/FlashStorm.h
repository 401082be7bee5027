#pragma once

#include "battle/magic/QELSkill.h"

class FlashStorm : public QELSkill {
 public:
  DESCRIBED(FlashStorm)
};

class QelThunderstrike : public QELSkill {
 public:
  enum class SkillSK : int {};
  DESCRIBED(QelThunderstrike)
};
