#pragma once

#include "battle/effects/AEffect.h"

class SlimeAttackEffect : public AEffect {
 public:
  DESCRIBED(SlimeAttackEffect)
};

class SlimeDebuffEffect : public AEffect {
 public:
  DESCRIBED(SlimeDebuffEffect)
};
